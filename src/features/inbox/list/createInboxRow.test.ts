import { createIntl } from 'react-intl';
import type { InboxAlertFragment } from '@/graphql/generated/inbox-alerts';
import type { InboxAlert } from '../state/inboxRows';
import { createInboxRow } from './createInboxRow';

const NOW = new Date(2026, 5, 15, 12).getTime();
const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

type Profile = NonNullable<NonNullable<InboxAlertFragment['sender']>['profile']>;

const sender = (id: number, profile: Partial<Profile> = {}) => ({
  id,
  profile: {
    isAutosDealer: null,
    isBusinessAccount: null,
    isCertaloVerified: null,
    isPremium: null,
    notActive: null,
    avatars: { squareImage: `${id}.webp` },
    ...profile,
  },
});

const message: InboxAlert = {
  __typename: 'Alert',
  id: 'chat-1',
  type: 'message',
  objectId: '1',
  listingId: '1-2',
  isOwnListing: false,
  title: ' Ann ',
  notificationText: 'Hello',
  dateAdded: new Date(NOW - HOUR).toISOString(),
  read: false,
  seen: null,
  pinned: null,
  contentThumbnails: [],
  displayAvatar: 'picture.webp',
  sender: sender(7),
  notificationSource: null,
  actionPath: null,
  visualTags: null,
  eventMetadata: null,
};

const draw = (changes: Partial<InboxAlert>, tabType: 'Messages' | 'Notifications' | 'Grouped' = 'Messages') =>
  createInboxRow(
    { ...message, ...changes },
    { tabType, now: NOW, isDealer: false, hasSimilarListings: true, intl: createIntl({ locale: 'en' }) },
  );

test.each([
  [30_000, 'Now', 'Now'],
  [-HOUR, 'Now', 'Now'],
  [59 * 60_000, '59m', '59 minutes ago'],
  [23.9 * HOUR, '23h', '23 hours ago'],
  [6.9 * DAY, '6d', '6 days ago'],
  [7 * DAY, 'Jun 8', 'Jun 8'],
  [400 * DAY, 'May 2025', 'May 2025'],
])('after %d ms the row says "%s", or "%s" aloud', (age, displayDate, spokenDate) => {
  const row = draw({ dateAdded: new Date(NOW - age).toISOString() });
  expect(row).toMatchObject({ displayDate, spokenDate });
});

test('a group shows its premium buyers first, and counts', () => {
  const one = (id: number, read: boolean, isPremium: boolean) => ({
    ...message,
    id: String(id),
    read,
    sender: sender(id, { isPremium }),
  });
  const group = draw({
    type: 'grouped_listing_row',
    alertRows: [one(1, true, false), one(2, false, true), one(3, false, false)],
  });
  expect(group.alertRows?.map(({ id }) => id)).toEqual(['2', '1', '3']);
  expect(group).toMatchObject({
    mainText: '3 conversations',
    groupedUnreadCount: 2,
    avatarUrl: '2.webp',
    isPremium: true,
    allowSwipeActions: false,
  });
  expect(draw({ type: 'grouped_listing_row', alertRows: [one(1, true, false)] })).toMatchObject({
    mainText: '1 conversation',
    groupedUnreadCount: 0,
  });
});

test('notifications have a picture of their own and no pins', () => {
  expect(draw({}, 'Notifications')).toMatchObject({ avatarUrl: 'picture.webp', enablePinAction: false });
  expect(draw({})).toMatchObject({ title: 'Ann', avatarUrl: '7.webp', enablePinAction: true });
});

test.each([
  ['You: Still there?', DAY, true],
  ['You: Still there?', DAY - HOUR, false],
  ['Your lamp is nice', 2 * DAY, false],
])('"%s" after %d ms counts as unanswered: %s', (notificationText, age, expected) => {
  const dateAdded = new Date(NOW - age).toISOString();
  expect(draw({ notificationText, dateAdded }).showNoResponseAction).toBe(expected);
  expect(draw({ notificationText, dateAdded, isOwnListing: true }).showNoResponseAction).toBe(false);
  expect(draw({ notificationText, dateAdded, listingId: null }).showNoResponseAction).toBe(false);
});
