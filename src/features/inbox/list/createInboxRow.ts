import { defineMessage, type IntlShape } from 'react-intl';
import { DAY_MS } from '@/config/format/durations';
import { readInstant } from '@/config/format/readDate';
import { isSystemUser } from '@/data/ids';
import { NotificationSender } from '@/graphql/generated/schema';
import type { InboxRowContent } from '../row/InboxRowProps';
import type { InboxAlert } from '../state/inboxRows';
import { formatAlertDate, spellOutAlertDate } from './formatAlertDate';

/** Lists of the inbox. */
export type InboxTabType = 'Messages' | 'Notifications' | 'Pinned' | 'Grouped';

export const GROUPED_ROW = 'grouped_listing_row';

interface RowSurroundings {
  tabType: InboxTabType;
  now: number;
  /** True if the signed-in person sells cars. */
  isDealer: boolean;
  /** Whether there is a screen of things like the one whose seller is silent. */
  hasSimilarListings: boolean;
  intl: Pick<IntlShape, 'formatMessage'>;
}

const conversationsMessage = defineMessage<{ conversationCount: number }>({
  id: 'inbox.inboxScreen.groupedRow.conversations',
  defaultMessage: '{conversationCount, plural, one {# conversation} other {# conversations}}',
  description: 'How many buyers have written about a listing',
});

/** What the row of an alert shows. */
export function createInboxRow(
  alert: InboxAlert,
  { tabType, now, isDealer, hasSimilarListings, intl }: RowSurroundings,
): InboxRowContent {
  const isNotification = tabType === 'Notifications';
  const isGroup = alert.type === GROUPED_ROW;
  const alertRows = alert.alertRows && premiumFirst(alert.alertRows);
  const sender = alertRows?.[0]?.sender ?? alert.sender;
  const profile = sender?.profile;
  const avatarUrl = isNotification ? alert.displayAvatar : profile?.avatars?.squareImage;
  return {
    id: alert.id,
    objectId: alert.objectId ?? undefined,
    type: alert.type,
    read: Boolean(alert.read),
    title: alert.title?.trim() ?? '',
    mainText: alertRows?.length
      ? intl.formatMessage(conversationsMessage, { conversationCount: alertRows.length })
      : (alert.notificationText?.trim() ?? ''),
    displayDate: formatAlertDate(alert.dateAdded, now, intl),
    spokenDate: spellOutAlertDate(alert.dateAdded, now, intl),
    repliedIndicatorVisible: isDealer && alert.notificationSource === NotificationSender.Self,
    secondaryImage: alert.contentThumbnails[0],
    hideSecondaryImage: tabType === 'Grouped',
    visualTags: alert.visualTags,
    avatarUrl: avatarUrl || undefined,
    profileUserId:
      isNotification || isGroup || !sender || isSystemUser(sender.id) ? undefined : String(sender.id),
    isPremium: Boolean(profile?.isPremium),
    isBusinessAccount: Boolean(profile?.isBusinessAccount),
    isCertaloVerified: Boolean(profile?.isCertaloVerified),
    isAutosDealer: Boolean(profile?.isAutosDealer),
    isDeactivated: Boolean(alert.sender?.profile?.notActive),
    isSystemUser: isSystemUser(sender?.id),
    alertRows: alertRows ?? undefined,
    groupedUnreadCount: isGroup ? alertRows?.filter(({ read }) => !read).length : undefined,
    isPinned: Boolean(alert.pinned),
    showPinned: tabType === 'Grouped' && Boolean(alert.pinned),
    enablePinAction: !isNotification,
    allowSwipeActions: !isGroup,
    showNoResponseAction: hasSimilarListings && !isNotification && isUnanswered(alert, now),
    actionPath: alert.actionPath ?? undefined,
    eventMetadata: alert.eventMetadata ?? undefined,
    listingId: alert.listingId || undefined,
  };
}

const premiumFirst = (alerts: NonNullable<InboxAlert['alertRows']>) =>
  [...alerts].sort(
    (a, b) => Number(Boolean(b.sender?.profile?.isPremium)) - Number(Boolean(a.sender?.profile?.isPremium)),
  );

const PATIENCE = DAY_MS;

/** Prefix by which the server marks the reader's own last message. */
const OWN_MESSAGE = 'You: ';

/** Whether a buyer waits for an answer about an item. Sellers don't count: they have nothing to look for elsewhere. */
const isUnanswered = ({ dateAdded, notificationText, listingId, isOwnListing }: InboxAlert, now: number) =>
  Boolean(listingId) &&
  !isOwnListing &&
  now - (readInstant(dateAdded)?.getTime() ?? now) >= PATIENCE &&
  Boolean(notificationText?.startsWith(OWN_MESSAGE));
