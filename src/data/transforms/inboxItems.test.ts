import { NotificationSender } from '@/graphql/generated/schema';
import { transformMessages, transformNotifications } from './inboxItems';
import { transformSellerDiscussionToInboxItemProps } from './transformSellerDiscussionToInboxItemProps';
import { transformUserType } from './transformUserType';

const alert = {
  __typename: 'Alert' as const,
  id: 'a-1',
  type: 'item_price_drop',
  objectId: 'd-1',
  title: 'Lamp',
  notificationText: 'Hello',
  dateAdded: '2025-01-05T10:00:00Z',
  read: false,
  seen: false,
  contentThumbnails: ['lamp.webp'],
  notificationSource: NotificationSender.Self,
  visualTags: [{ tag: 'high_intent_buyer' }],
  sender: { id: 7, profile: { firstName: 'Ann', lastName: 'Lee', isBusinessAccount: true } },
};

test('makes rows of conversations, and none of what else the answer holds', () => {
  const answer = { getChats: { chats: [{ __typename: 'BingAd' as const }, alert] } };
  const [row, ...others] = transformMessages(answer, true);
  expect(others).toEqual([]);
  expect(row).toMatchObject({
    id: 'a-1',
    variant: 'message',
    discussionId: 'd-1',
    date: new Date('2025-01-05T10:00:00Z'),
    unread: true,
    replied: true,
    readyToBuy: true,
    leadInfo: false,
    image: { alt: 'Lamp', src: 'lamp.webp' },
    user: { name: 'Ann Lee', type: 'proSeller', avatar: { src: '', alt: 'Ann avatar' } },
  });
  expect(transformMessages(answer, false)[0]?.replied).toBe(false);
  expect(transformMessages(undefined, true)).toEqual([]);
});

test('names the icon of a notice by its type', () => {
  const [row] = transformNotifications({ notifications: { alerts: [alert] } });
  expect(row).toMatchObject({ variant: 'notification', type: 'item-price-drop', readyToBuy: false });
  expect(transformNotifications({ notifications: null })).toEqual([]);
});

test.each([
  [{ notActive: true, isCertaloVerified: true }, 7, 'deactivated'],
  [{ isCertaloVerified: true, isBusinessAccount: true }, 7, 'certalo'],
  [{ isAutosDealer: true }, 7, 'autoDealer'],
  [{ isAutosDealer: true }, 2, undefined],
  [{}, 7, undefined],
])('%j of user %d is %s', (profile, id, type) => {
  expect(transformUserType({ id, profile })).toBe(type);
});

test.each([
  [undefined, true],
  ['1699999999', true],
  ['1700000000', false],
])('a conversation last read at %s is unread: %s', (lastReadDate, unread) => {
  const readStatus = { lastReadDate: lastReadDate ?? null, userId: 1 };
  const discussion = {
    id: 'd-1',
    buyer: null,
    readStatus,
    itemId: '7',
    lastMessageText: null,
    lastPostDate: '1700000000',
    visualTags: null,
  };
  const { item, checked } = transformSellerDiscussionToInboxItemProps(discussion, 'd-1');
  expect(checked).toBe(true);
  expect(item).toMatchObject({ unread, body: '', user: undefined, date: new Date(1_700_000_000_000) });
});
