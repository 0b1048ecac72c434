import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The size of the view that gets `onLayout`; 0 until it has been laid out. */
export function useComponentSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { width, height } = layout;
    setSize((known) => (known.width === width && known.height === height ? known : { width, height }));
  }

  return { size, onLayout };
}
