import { useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';

/** In the window's coordinates. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where an element stands, measured anew each time that something is opened at it. */
export function useWindowFrame(element: View | null, isOpen: boolean): Frame | undefined {
  const [frame, setFrame] = useState<Frame>();
  useLayoutEffect(() => {
    if (!isOpen) setFrame(undefined);
    else element?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  }, [isOpen, element]);
  return isOpen ? frame : undefined;
}
