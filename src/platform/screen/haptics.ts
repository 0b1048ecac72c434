import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

export type HapticKind = 'light' | 'medium' | 'success' | 'warning' | 'error';

const players: Record<HapticKind, () => Promise<void>> = {
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
};

export const haptics = {
  /** Phones without the motor stay silent. */
  play: (kind: HapticKind): void => {
    players[kind]().catch(() => undefined);
  },
};
