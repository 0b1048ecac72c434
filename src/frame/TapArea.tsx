import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface TapAreaProps {
  onTap: () => void;
  children: ReactNode;
}

/** Takes the taps that no control in it takes, and is none itself for screen readers. */
export const TapArea = ({ onTap, children }: TapAreaProps) => (
  <View
    onStartShouldSetResponder={() => true}
    onResponderRelease={onTap}
    style={{ flexGrow: 1, flexShrink: 1 }}
  >
    {children}
  </View>
);
