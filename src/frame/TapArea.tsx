import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Cx } from '@/kit/core/theme/cx';

export interface TapAreaProps {
  onTap: () => void;
  cx?: Cx;
  children: ReactNode;
}

/** Takes the taps that no control in it takes, and is none itself for screen readers. */
export const TapArea = ({ onTap, cx, children }: TapAreaProps) => (
  <View
    onStartShouldSetResponder={() => true}
    onResponderRelease={onTap}
    style={[{ flexGrow: 1, flexShrink: 1 }, cx]}
  >
    {children}
  </View>
);
