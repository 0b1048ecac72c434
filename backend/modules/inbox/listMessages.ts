import type { InboxAlertsInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { lastPost, memberOf } from '../chat/discussion';
import { listings } from '../listings/listings';
import { chatAlert, inboxOf, listingAlert } from './alerts';

const BY_LISTING = 'listing';

const SORT_ORDERS = { newest: 'Newest first', oldest: 'Oldest first', unread: 'Unread first' };

export function listMessages(
  { groupOptionKey, sortOptionKey, filters }: InboxAlertsInput,
  context: RequestContext,
) {
  const caller = context.requireUser();
  const onlyAbout = filters?.find(({ key }) => key === BY_LISTING)?.value;
  const inbox = inboxOf(caller, context).filter(({ listingId }) => !onlyAbout || listingId === onlyAbout);
  if (sortOptionKey === 'oldest') inbox.reverse();
  if (sortOptionKey === 'unread') {
    const isRead = (discussion: (typeof inbox)[number]) => Number(!memberOf(discussion, caller.id)?.isUnread);
    inbox.sort((a, b) => isRead(a) - isRead(b) || lastPost(b) - lastPost(a));
  }
  const alerts = inbox.map((discussion) => chatAlert(discussion, caller, context));
  // The screen of one listing sends the stored grouping too; obeyed, it would show a row that leads to itself.
  const isGrouped = groupOptionKey === BY_LISTING && !onlyAbout;
  const sells = listings(context.world).of(caller.id).length > 0;
  return {
    alerts: onlyAbout
      ? alerts
      : isGrouped
        ? groupByListing(alerts, context)
        : alerts.filter(({ pinned }) => !pinned),
    pinnedAlerts: onlyAbout ? [] : alerts.filter(({ pinned }) => pinned),
    groupOptions: sells ? [{ optionKey: BY_LISTING, label: 'Group by listing', isSelected: isGrouped }] : [],
    sortOptions: Object.entries(SORT_ORDERS).map(([optionKey, label]) => ({
      optionKey,
      label,
      isSelected: optionKey === (sortOptionKey ?? 'newest'),
    })),
  };
}

/** The buyers of a listing share a row with its seller; all other conversations keep their own. */
function groupByListing(
  alerts: readonly Answered<'Alert'>[],
  { world, requireUser, origin }: RequestContext,
) {
  const { id } = requireUser();
  const handled = new Set<string>();
  return alerts.flatMap((alert) => {
    const listing = alert.listingId ? listings(world).find(alert.listingId) : undefined;
    if (listing?.sellerId !== id) return alert.pinned ? [] : [alert];
    if (handled.has(listing.listingId)) return [];
    handled.add(listing.listingId);
    const rows = alerts.filter(({ listingId }) => listingId === listing.listingId);
    return [listingAlert(listing, rows, origin)];
  });
}
