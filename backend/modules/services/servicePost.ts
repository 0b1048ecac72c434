import type { World } from '../../world';

export const SERVICE_DAYS = 30;
const DAY = 86_400_000;

export interface ServiceReview {
  author: string;
  rating?: number;
  text: string;
  /** ISO text. */
  createdDate: string;
  profileImage?: string;
}

/** A service that somebody of the town offers. */
export interface ServicePost {
  id: string;
  ownerId: number;
  businessName: string;
  introduction: string;
  categoryId: string;
  zipcode: string;
  yearFounded?: number;
  /** Cents. */
  quoteMinCents?: number;
  quoteMaxCents?: number;
  quoteRate?: string;
  /** The name of a picture. */
  picture?: string;
  reviews: readonly ServiceReview[];
  numReviews: number;
  rating?: number;
  areFromGoogle: boolean;
  /** Milliseconds, like all times here. */
  created: number;
  updated: number;
  reposted?: number;
  /** When the marketplace has looked at it. */
  checked: number;
  isRejected: boolean;
}

export type ServiceState = 'PENDING' | 'REJECTED' | 'EXPIRED' | 'ACTIVE';

export const expiryOf = ({ created, reposted }: ServicePost) => (reposted ?? created) + SERVICE_DAYS * DAY;

export function stateOf(post: ServicePost, { clock }: World): ServiceState {
  if (post.checked > clock.now()) return 'PENDING';
  if (post.isRejected) return 'REJECTED';
  return expiryOf(post) <= clock.now() ? 'EXPIRED' : 'ACTIVE';
}

export const daysLeftOf = (post: ServicePost, { clock }: World) =>
  Math.max(0, Math.ceil((expiryOf(post) - clock.now()) / DAY));
