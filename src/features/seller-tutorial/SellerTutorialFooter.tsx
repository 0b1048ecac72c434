import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { SellerTutorialGetStartedButton } from './SellerTutorialGetStartedButton';

interface SellerTutorialFooterProps {
  /** Progress from 0, while the button of the page is in view, to 1, when it has left it at the top. */
  transitionProgress: SharedValue<number>;
}

/** Footer with the page's button, once that has scrolled away. */
export function SellerTutorialFooter({ transitionProgress }: SellerTutorialFooterProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const look = useAnimatedStyle(() => {
    const progress = transitionProgress.get();
    return {
      // Not only unseen: no keyboard and no screen reader is to find a second button.
      display: progress === 0 ? 'none' : 'flex',
      opacity: progress,
      transform: [{ translateY: (1 - progress) * 64 }],
    };
  });
  return (
    <Animated.View style={[styles.root, look]}>
      <ScreenFooter gutter topBorder cx={{ paddingBottom: Math.max(bottom, 8) }}>
        <SellerTutorialGetStartedButton fullWidth />
      </ScreenFooter>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: palette.background.default },
}));
