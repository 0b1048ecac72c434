import { Animated } from 'react-native';
import { Box } from '@/kit/core/Box';
import { LDBackground } from '@/kit/native/LDBackground';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LD_SCREEN_PROVIDER_DEFAULT_SCREEN_NAME, LDScreenProvider } from '@/kit/native/LDScreenProvider';
import { NAVIGATION_BAR_HEIGHT } from '@/kit/native/navigationBarHeight';
import { getLDNavigationBackButton, getLDNavigationCloseButton } from '../headerButtons';
import type { StackHeaderConfiguration } from './StackHeaderConfiguration';

interface LDStackHeaderProps {
  options: StackHeaderConfiguration;
  /** How far the screen has come in, from 0 to 1. */
  progress: Animated.AnimatedInterpolation<number>;
}

/** The bar above a screen of a stack. It comes and goes with the screen. */
export function LDStackHeader({ options, progress }: LDStackHeaderProps) {
  const {
    title = '',
    subHeader,
    analyticsScreenName = LD_SCREEN_PROVIDER_DEFAULT_SCREEN_NAME,
    isRootNavigationBar = false,
    leftNavigationBarItems = isRootNavigationBar ? [] : [getLDNavigationBackButton()],
    rightNavigationBarItems = [],
    allowModalDismissal = false,
    onModalDismissal,
  } = options;
  const closeItems = allowModalDismissal ? [getLDNavigationCloseButton(onModalDismissal)] : [];
  return (
    <LDScreenProvider screenName={analyticsScreenName}>
      <Box>
        <LDBackground />
        <Animated.View
          style={{ height: getStackHeaderHeight(options), overflow: 'hidden', opacity: progress }}
        >
          <LDNavigationBar
            title={title}
            leftItems={leftNavigationBarItems}
            rightItems={[...rightNavigationBarItems, ...closeItems]}
            isRootNavBar={isRootNavigationBar}
          />
          {subHeader?.headerFunction()}
        </Animated.View>
      </Box>
    </LDScreenProvider>
  );
}

export const getStackHeaderHeight = ({ subHeader }: StackHeaderConfiguration) =>
  NAVIGATION_BAR_HEIGHT + (subHeader?.headerHeight ?? 0);
