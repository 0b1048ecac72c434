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
 * Whom a tap was meant for that came sooner than people read: "another" button that stood there before, or "same", the
 * second one of a double tap. It has to be asked about every tap.
 */
export function findStrayTap(
  button: TappedButton,
  event?: GestureResponderEvent,
): 'another' | 'same' | undefined {
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
  // Keyboards and screen readers press without a place.
  if (!x || !y) return undefined;
  const time = performance.now();
  const isSamePlace = Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
  const isSameButton = button === last.button;
  const since = isSameButton ? last.time : Math.max(last.time, button.since);
  const isStray = isSamePlace && time - since < SHORTEST_READING_MS;
  last = { button: isStray ? last.button : button, time, x, y };
  if (!isStray) return undefined;
  return isSameButton ? 'same' : 'another';
}
