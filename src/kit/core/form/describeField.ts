import type { FieldMessages } from './FieldMessagesContext';

/** Help and error are said as a hint: phones know no invalid fields and no references between elements. */
export const describeField = ({ text }: FieldMessages): object => ({ accessibilityHint: text || undefined });
