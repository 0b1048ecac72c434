import { View } from 'react-native';
import type { TapAreaProps } from './TapArea';

/** A browser takes the focus from a field by itself, and would count a click into the field as a tap beside it. */
export const TapArea = ({ cx, children }: TapAreaProps) => (
  <View style={[{ flexGrow: 1, flexShrink: 1 }, cx]}>{children}</View>
);
