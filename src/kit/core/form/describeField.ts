import type { FieldMessages } from './FieldMessagesContext';

/** Phones know no invalid controls and no references between elements. */
export const describeField = ({ text }: FieldMessages): object => ({ accessibilityHint: text || undefined });
