import type { SaleStep } from '../../orders/saleNews';
import type { MeetupPlace, Notice } from '../discussion';

/** A conversation as it went. People are named by the part of their e-mail address before the at sign. */
export interface DiscussionSeed {
  buyer: string;
  /** Only where two people write without a listing; otherwise the seller is the listing's. */
  seller?: string;
  /** The title of the listing. */
  about?: string;
  /** Days since the last line was written. */
  days: number;
  lines: readonly Line[];
  /** Who hasn't read the last lines from the other side. */
  unreadBy?: 'buyer' | 'seller';
  pinnedBy?: 'buyer' | 'seller';
  /** A message request without an answer yet. */
  isRequest?: true;
}

/** One message. A few minutes pass between two lines unless `after` gives the hours. */
export type Line = { after?: number } & (
  | { buyer: string }
  | { seller: string }
  | { sellerShows: string }
  | { sellerMeets: MeetupPlace }
  | { notice: (listingId: string) => Notice }
  /** What the marketplace says of the buyer's parcel. */
  | { parcel: SaleStep }
);
