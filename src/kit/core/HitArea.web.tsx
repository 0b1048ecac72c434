import { View } from 'react-native';

/** Browsers don't know `hitSlop`: a press beside a small button lands on this and counts for the button. */
export const HitArea = ({ slop }: { slop: unknown }) =>
  typeof slop === 'number' && slop > 0 ? (
    <View style={{ position: 'absolute', top: -slop, right: -slop, bottom: -slop, left: -slop }} />
  ) : null;
