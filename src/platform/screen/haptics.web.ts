import type { HapticKind } from './haptics';

const patterns: Record<HapticKind, number | number[]> = {
  light: 10,
  medium: 20,
  success: [10, 60, 10],
  warning: [20, 60, 20],
  error: [20, 40, 20, 40, 20],
};

export const haptics = {
  play: (kind: HapticKind): void => {
    globalThis.navigator?.vibrate?.(patterns[kind]);
  },
};
