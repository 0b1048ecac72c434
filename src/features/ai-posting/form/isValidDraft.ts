import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';

/** Whether there is something to lose. */
export const isValidDraft = ({ title, description, price, prohibited, images }: PhoenixItem) =>
  Boolean(title || description || price || prohibited || images.length);
