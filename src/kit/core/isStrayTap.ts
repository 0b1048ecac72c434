import type { GestureResponderEvent } from 'react-native';

/** Nobody reads what a button says, and presses it, in less time. */
const SHORTEST_READING_MS = 500;
/** How far apart, in points, two taps of one finger land. */
const SAME_PLACE = 30;

interface TappedButton {
  /** When it was first drawn, on the clock of `performance.now()`: nobody sets that one back. */
  since: number;
}

let last: { button?: TappedButton; time: number; x: number; y: number } = { time: 0, x: 0, y: 0 };

/**
 * Whether a tap was meant for the button that stood there before: the second one of a double tap, or one that was
 * repeated while nothing moved. It has to be asked about every tap.
 */
export function isStrayTap(button: TappedButton, event?: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
  // Keyboards and screen readers press without a place.
  if (!x || !y) return false;
  const time = performance.now();
  const isSamePlace = Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
  const isTooSoon = time - Math.max(last.time, button.since) < SHORTEST_READING_MS;
  const isStray = button !== last.button && isSamePlace && isTooSoon;
  last = { button: isStray ? last.button : button, time, x, y };
  return isStray;
}
