import type { FieldMessages } from './FieldMessagesContext';

export const describeField = ({ ids, isInvalid }: FieldMessages): object => ({
  'aria-describedby': ids.join(' ') || undefined,
  'aria-invalid': isInvalid || undefined,
});
