import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** Pixels of the previous tab that stay in sight, so that people see that there is one. */
const PEEK = 48;

/** Scrolls a strip of tabs to the active one, also when a link or a swipe has chosen it. */
export function useTabInSight(activeKey: string | undefined) {
  const strip = useRef<ScrollViewInstance>(null);
  const places = useRef(new Map<string, number>());

  const show = (key: string | undefined, animated: boolean) => {
    const x = places.current.get(key ?? '');
    if (x !== undefined) strip.current?.scrollTo({ x: Math.max(0, x - PEEK), animated });
  };
  const follow = useEffectEvent(() => show(activeKey, true));
  useEffect(() => follow(), [activeKey]);

  return {
    strip,
    measure:
      (key: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        places.current.set(key, nativeEvent.layout.x);
        if (key === activeKey) show(key, false);
      },
  };
}
