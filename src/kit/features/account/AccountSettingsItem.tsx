import { useEffect } from 'react';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Divider } from '@/kit/core/Divider';
import { useTheme } from '@/kit/core/theme/useTheme';
import {
  AccountSettingsItemContent,
  type AccountSettingsItemContentProps,
} from './AccountSettingsItemContent';

const FLASH_DELAY = 300;
const FLASH_DURATION = 200;
/** Space at the sides of a row, over which its highlight reaches to the edges of the screen. */
const GUTTER = 16;

const flashTiming = (value = 0) => withTiming(value, { duration: FLASH_DURATION });

export interface AccountSettingsItemProps extends AccountSettingsItemContentProps {
  divider?: boolean;
}

/** A row of settings, which flashes twice when it appears and asks for attention. */
export function AccountSettingsItem({ divider = false, ...props }: AccountSettingsItemProps) {
  const { crystal, rorazodOruraHighlight } = useTheme().palette.common;
  const highlightAnimation = useSharedValue(1);
  useEffect(() => {
    highlightAnimation.set(
      withDelay(FLASH_DELAY, withSequence(flashTiming(0), flashTiming(1), flashTiming(0), flashTiming(1))),
    );
  }, [highlightAnimation]);
  const highlight = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(highlightAnimation.get(), [0, 1], [rorazodOruraHighlight, crystal]),
  }));

  const content = <AccountSettingsItemContent {...props} />;
  return (
    <>
      {props.attention?.flash ? (
        <Animated.View
          testID={props.testId && `${props.testId}AnimatedView`}
          style={[{ marginHorizontal: -GUTTER, paddingHorizontal: GUTTER }, highlight]}
        >
          {content}
        </Animated.View>
      ) : (
        content
      )}
      {divider && <Divider testId={props.testId && `${props.testId}Divider`} />}
    </>
  );
}
