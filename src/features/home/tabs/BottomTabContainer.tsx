import { type PropsWithChildren, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { initialWindowMetrics, useSafeAreaFrame } from 'react-native-safe-area-context';
import { OS } from '@/platform/device/os';

const KEYBOARD_DELAY_MS = 500;

interface Size {
  width: number;
  height: number;
}

/**
 * On Android the keyboard may take its room from the window. The tabs keep theirs, or the tab bar would ride on top
 * of the keyboard.
 */
export function BottomTabContainer({ children }: PropsWithChildren) {
  const initialSize = OS === 'android' ? initialWindowMetrics?.frame : undefined;
  return initialSize ? <SteadyBox initialSize={initialSize}>{children}</SteadyBox> : children;
}

function SteadyBox({ initialSize, children }: PropsWithChildren<{ initialSize: Size }>) {
  const { width, height } = useSafeAreaFrame();
  const [size, setSize] = useState(initialSize);
  const isLower = height < size.height;
  if (width !== size.width || height > size.height) setSize({ width, height });

  // A window can also be made lower by itself, as beside another app. A moment later one knows which it was.
  useEffect(() => {
    if (!isLower) return undefined;
    const timer = setTimeout(() => {
      if (!Keyboard.isVisible()) setSize({ width, height });
    }, KEYBOARD_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLower, width, height]);

  return <View style={{ width: size.width, height: size.height }}>{children}</View>;
}
