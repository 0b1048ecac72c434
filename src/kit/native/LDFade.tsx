import { type ReactNode, useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LDAnimationType } from './animation';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';
import { LDOverlay } from './LDOverlay';

export interface LDFadeProps extends Omit<LDLayoutContainerProps, 'children'> {
  children: ReactNode;
  /** Placeholder until the data is there. */
  emptyView?: ReactNode;
  dataLoaded: boolean;
  /** Duration of the fade in milliseconds. */
  animationType?: number;
}

/** Lets what has loaded appear softly. It stays in sight while it loads anew. */
export function LDFade({
  children,
  emptyView,
  dataLoaded,
  animationType = LDAnimationType.LargeElement,
  ...layout
}: LDFadeProps) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!dataLoaded) return;
    progress.set(withTiming(1, { duration: animationType, easing: Easing.inOut(Easing.ease) }));
  }, [dataLoaded, animationType, progress]);
  const contentStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const emptyStyle = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));

  return (
    <LDFlex {...layout}>
      {emptyView && (
        <LDOverlay insetTopStep={0} insetBottomStep={0} insetLeftStep={0} insetRightStep={0} zIndex={0}>
          <LDFlex {...layout}>
            <Animated.View aria-hidden={dataLoaded} style={emptyStyle}>
              {emptyView}
            </Animated.View>
          </LDFlex>
        </LDOverlay>
      )}
      <Animated.View style={[{ zIndex: 1 }, contentStyle]}>{children}</Animated.View>
    </LDFlex>
  );
}
