import { type PropsWithChildren, type Ref, useEffect, useEffectEvent } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { Animated, useAnimatedStyle } from '../motion';
import type { Cx } from '../theme/cx';
import { useScrollAwayContext } from './ScrollAwayProvider';

interface ScrollAwayContainerProps extends PropsWithChildren {
  /** A subheader stands below the header. */
  variant?: 'header' | 'subheader';
  visible?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Lies over the top of the list. Its elements leave upwards while one scrolls down; sticky ones, last in it, stay. */
export function ScrollAwayContainer({
  variant = 'header',
  visible = true,
  cx,
  testId,
  ref,
  children,
}: ScrollAwayContainerProps) {
  const { translateY, headerHeight, setHeight } = useScrollAwayContext();
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  const top = variant === 'header' ? 0 : headerHeight;

  // Subheaders: each tab has its own below the shared header, and only the one on show counts.
  const forget = useEffectEvent(() => setHeight(variant, 0));
  useEffect(() => {
    if (visible) return () => forget();
  }, [visible]);

  return (
    <Animated.View
      style={[{ position: 'absolute', top, left: 0, right: 0, zIndex: 1 }, slide]}
      pointerEvents="box-none"
    >
      <Box
        ref={ref}
        testId={testId}
        cx={cx}
        onLayout={visible ? ({ nativeEvent }) => setHeight(variant, nativeEvent.layout.height) : undefined}
      >
        {visible && children}
      </Box>
    </Animated.View>
  );
}
