import { formatDistanceToNowStrict, isFuture } from 'date-fns';
import { readInstant } from '@/config/format/readDate';

interface PurchasedPromos {
  isPromoted?: boolean | null;
  /** The end of all that was bought, one promotion after the other. */
  stackedDate?: string | null;
  activePromos?: { noEndDate?: boolean | null } | null;
}

/** How long a paid promotion still runs, such as "3 days"; empty without one, and for one without an end. */
export function promotionTextForPurchasedPromos(promos: PurchasedPromos | null | undefined): string {
  const end = readInstant(promos?.stackedDate);
  if (!promos?.isPromoted || promos.activePromos?.noEndDate || !end || !isFuture(end)) return '';
  return formatDistanceToNowStrict(end, { roundingMethod: 'ceil' });
}
