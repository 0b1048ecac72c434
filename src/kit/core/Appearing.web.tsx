import { useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { AppearingProps } from './Appearing';
import { useReducedMotion } from './motion';
import { SMALL_ELEMENT_DURATION } from './smallElementDuration';

const moves = {
  zoom: { from: { opacity: 0, scale: 0.8 }, duration: SMALL_ELEMENT_DURATION },
  fade: { from: { opacity: 0 }, duration: 250 },
};

/** Animates an element as it comes and goes. What goes is a copy: React takes the element away at once. */
export function Appearing({ by, ...props }: AppearingProps) {
  const view = useRef<ViewInstance>(null);
  const isStill = useReducedMotion();
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (isStill || !(element instanceof HTMLElement)) return;
    const { from, duration } = moves[by];
    element.animate([from, {}], duration);
    return () => {
      const copy = element.cloneNode(true) as HTMLElement;
      copy.inert = true;
      element.parentElement?.append(copy);
      copy.animate([{}, from], duration).onfinish = () => copy.remove();
    };
  }, [by, isStill]);
  return <View {...props} ref={view} />;
}
