import { formatDistanceToNow } from 'date-fns';
import { formatMoney } from '@/config/format/money';
import { readInstant } from '@/config/format/readDate';

/** The line about the parcel. Without a rate it costs nothing. */
export function getShipping(
  isFree: boolean,
  rate: number | null | undefined,
  freeText: string,
  shipsForText: string,
) {
  if (isFree || !rate) return freeText;
  return `${shipsForText} ${formatMoney(rate)}`;
}

export interface ItemCategory {
  id: string;
  label: string;
}

export const getCategories = (categories: readonly ItemCategory[], limit: number) =>
  categories
    .slice(0, limit)
    .map(({ label }) => label)
    .join(' - ');

/** How long ago something was, such as "3 days"; nothing for a missing date. */
export function getAge(date: string | null | undefined) {
  const instant = readInstant(date);
  return instant && formatDistanceToNow(instant);
}
