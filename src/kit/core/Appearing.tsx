import type { ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { KeyframeConfigs } from './KeyframeConfigs';

export interface AppearingProps extends ViewProps {
  /** Small elements zoom a little, large ones fade. */
  by: 'zoom' | 'fade';
}

const moves = {
  zoom: { entering: KeyframeConfigs.ZoomInFadeIn, exiting: KeyframeConfigs.ZoomOutFadeOut },
  fade: { entering: FadeIn.duration(250), exiting: FadeOut.duration(250) },
};

/** Animates an element as it is mounted and as it is unmounted. */
export const Appearing = ({ by, ...props }: AppearingProps) => <Animated.View {...moves[by]} {...props} />;
