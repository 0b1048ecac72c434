import { formatMoneyWithRaw, MoneyTrimType } from '@/config/format/money';
import type { LocalEventPostInput } from '@/graphql/generated/schema';
import { addWebsitePrefix } from '@/navigation/url/addWebsitePrefix';
import { type LocalEventPostFormValues, PriceType } from './eventPost';

export interface EventPhotoIds {
  fullResUUID?: string;
  croppedUUID?: string;
}

/** Days are sent as noon in London, which is the same day all over America. Posted events may lack one. */
function toWireDay(day: string) {
  if (!day) return undefined;
  const date = new Date(day);
  return new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), 12)).toISOString();
}

/** Turns the filled-in event form into what the server is sent. */
export function transformLocalEventPost(
  { audiences, priceType, price, ticketLink, startDate, endDate, ...values }: LocalEventPostFormValues,
  photoIds: EventPhotoIds,
): LocalEventPostInput {
  const amount =
    priceType === PriceType.Free
      ? '0'
      : String(formatMoneyWithRaw(price, MoneyTrimType.NoTrim)?.rawMoney ?? '');
  return {
    ...values,
    ...photoIds,
    startDate: toWireDay(startDate),
    endDate: toWireDay(endDate),
    audiences: [audiences],
    ticketLink: addWebsitePrefix(ticketLink) || undefined,
    minPrice: amount,
    maxPrice: amount,
  };
}
