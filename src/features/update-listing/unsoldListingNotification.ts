import type { InboxAlertFragment } from '@/graphql/generated/inbox-alerts';

const UNSOLD_LISTING = 'unsold_listing';

/** Tells the notification that asks whether this listing is still for sale from all others. */
export const createUnsoldListingNotificationMatcher =
  (listingId: string) =>
  ({ type, objectId }: Pick<InboxAlertFragment, 'type' | 'objectId'>) =>
    type === UNSOLD_LISTING && objectId === listingId;
