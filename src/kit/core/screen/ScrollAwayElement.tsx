import { useEffect, useEffectEvent } from 'react';
import { Box, type BoxProps } from '../Box';
import { useScrollAwayContext } from './ScrollAwayProvider';

interface ScrollAwayElementProps extends BoxProps {
  visible?: boolean;
  /** Sticky elements stay when the rest of the header has left. One at most, and last in the header. */
  sticky?: boolean;
}

/** A part of a scroll-away header. */
export function ScrollAwayElement({ visible = true, sticky = false, ...props }: ScrollAwayElementProps) {
  const { setHeight, expandHeader } = useScrollAwayContext();
  const forget = useEffectEvent(() => setHeight('sticky', 0));
  const isSticky = visible && sticky;
  useEffect(() => {
    if (isSticky) return () => forget();
  }, [isSticky]);

  if (!visible) return null;
  return (
    <Box
      // Keyboard focus also reaches an element that has scrolled away: the header then comes back.
      onFocus={sticky ? undefined : expandHeader}
      {...props}
      onLayout={sticky ? ({ nativeEvent }) => setHeight('sticky', nativeEvent.layout.height) : props.onLayout}
    />
  );
}
