import { AccessibilityInfo } from 'react-native';

export type Urgency = 'polite' | 'assertive';

/** Has the screen reader say what changed outside its focus. */
export const announce = (text: string, urgency: Urgency = 'polite'): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: urgency === 'polite' });
