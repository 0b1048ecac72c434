import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';

/** Whether the item holds anything that could be lost. */
export const isValidDraft = ({ title, description, price, prohibited, images }: PhoenixItem) =>
  Boolean(title || description || price || prohibited || images.length);
