import type { ReactNode } from 'react';
import { Text } from '@/kit/core/Text';

/** Grey text for `<Muted>` in messages. */
export const muted = (parts: ReactNode) => (
  <Text key="muted" variant="secondaryBody2" color="secondary">
    {parts}
  </Text>
);
