import { type Insets, type PressableProps, View } from 'react-native';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

const negated = (slop: Insets | number) => {
  const sides = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return Object.fromEntries(Object.entries({ ...NONE, ...sides }).map(([side, size]) => [side, -size]));
};

/** Browsers don't know `hitSlop`: a press beside a small button lands on this and counts for the button. */
export const HitArea = ({ slop }: { slop: PressableProps['hitSlop'] }) =>
  slop ? <View style={[{ position: 'absolute' }, negated(slop)]} /> : null;
