import { Lock } from '@/kit/core/icons/Lock';

/** Lock icon for a line of small text. */
export const inlineLock = (
  <Lock
    key="lock"
    color="secondary"
    cx={{ width: 16, height: 16, marginRight: 8, transform: [{ translateY: 3 }] }}
  />
);
