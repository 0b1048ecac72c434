import { useLayoutEffect, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { type Frame, measureOnScreen } from './measureOnScreen';

/** Where an element stands, measured anew each time that something is opened at it. */
export function useWindowFrame(element: ViewInstance | null, isOpen: boolean): Frame | undefined {
  const [frame, setFrame] = useState<Frame>();
  useLayoutEffect(() => {
    if (!isOpen) setFrame(undefined);
    else if (element) measureOnScreen(element, setFrame);
  }, [isOpen, element]);
  return isOpen ? frame : undefined;
}
