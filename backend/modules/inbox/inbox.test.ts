import { PostFirstMessageDocument, PostMessageDocument } from '@/graphql/generated/chat';
import {
  ArchiveChatsDocument,
  BulkMarkAlertsReadDocument,
  BulkMarkAlertsUnreadDocument,
  ClearUnseenChatCountDocument,
  GetUnreadAlertCountDocument,
  MarkNotificationReadDocument,
  UpdatePinnedStatusDocument,
} from '@/graphql/generated/inbox';
import { GetInboxAlertsDocument, type GetInboxAlertsQueryVariables } from '@/graphql/generated/inbox-alerts';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

async function inbox(as: string, input: Partial<GetInboxAlertsQueryVariables['input']> = {}) {
  const { data } = await backend.ask(GetInboxAlertsDocument, { input: { type: 'INBOX', ...input } }, { as });
  const { alerts, pinnedAlerts, groupOptions, sortOptions } = data?.inboxAlerts ?? {};
  return { alerts: alerts ?? [], pinned: pinnedAlerts ?? [], groupOptions, sortOptions };
}

const unread = async (as: string) =>
  (await backend.ask(GetUnreadAlertCountDocument, undefined, { as })).data?.unreadNotificationCount;

const isNewestFirst = (alerts: readonly { dateAdded: string | null }[]) => {
  const dates = alerts.map(({ dateAdded }) => dateAdded ?? '');
  return dates.join() === [...dates].sort().reverse().join();
};

it('lists conversations newest first, the pinned ones apart', async () => {
  const { alerts, pinned } = await inbox('seller');
  expect([alerts.length, pinned.length]).toEqual([21, 4]);
  expect(isNewestFirst(alerts)).toBe(true);
  expect(alerts.some(({ id }) => pinned.some((one) => one.id === id))).toBe(false);
});

it('counts what is unread, and follows every way to read it', async () => {
  const before = await unread('seller');
  const total = before?.total ?? 0;
  const { alerts, pinned } = await inbox('seller');
  const unreadChats = [...alerts, ...pinned].filter(({ read }) => !read);
  expect(total).toBe(unreadChats.length + (before?.notifications ?? 0));

  const [one, ...others] = unreadChats.map(({ id }) => id);
  await backend.ask(
    MarkNotificationReadDocument,
    { notificationData: { alertId: one ?? '' } },
    { as: 'seller' },
  );
  expect((await unread('seller'))?.total).toBe(total - 1);
  await backend.ask(BulkMarkAlertsReadDocument, { alertIds: others }, { as: 'seller' });
  expect(await unread('seller')).toEqual({
    total: before?.notifications,
    notifications: before?.notifications,
  });
  await backend.ask(BulkMarkAlertsUnreadDocument, { alertIds: others }, { as: 'seller' });
  expect((await unread('seller'))?.total).toBe(total - 1);
});

it('knows which conversations are new since somebody looked', async () => {
  const news = async () => (await inbox('buyer')).alerts.filter(({ seen }) => !seen).map(({ id }) => id);
  expect(await news()).toContain('chat-1');
  await backend.ask(ClearUnseenChatCountDocument, undefined, { as: 'buyer' });
  expect(await news()).toEqual([]);
  backend.world.clock.advance({ seconds: 1 });
  await backend.ask(PostMessageDocument, { discussionId: '1', text: 'One more thing' }, { as: 'seller' });
  expect(await news()).toEqual(['chat-1']);
});

it("leaves other people's rows alone", async () => {
  const before = await unread('seller');
  const { alerts } = await inbox('seller');
  const ids = alerts.map(({ id }) => id);
  await backend.ask(BulkMarkAlertsReadDocument, { alertIds: [...ids, 'note-5'] }, { as: 'member' });
  await backend.ask(ArchiveChatsDocument, { ids: [...ids, 'note-5'] }, { as: 'member' });
  expect(await unread('seller')).toEqual(before);
  expect((await inbox('seller')).alerts).toHaveLength(alerts.length);
});

it('brings a deleted conversation back with its next message', async () => {
  const isListed = async () => (await inbox('buyer')).alerts.some(({ id }) => id === 'chat-1');
  await backend.ask(ArchiveChatsDocument, { ids: ['chat-1'] }, { as: 'buyer' });
  expect(await isListed()).toBe(false);
  await backend.ask(PostMessageDocument, { discussionId: '1', text: 'One more thing' }, { as: 'seller' });
  expect(await isListed()).toBe(true);
  expect((await inbox('buyer')).alerts[0]).toMatchObject({ read: false, notificationText: 'One more thing' });
});

it('joins the buyers of a listing in one row, but not on the screen of that listing', async () => {
  const groupOptionKey = 'listing';
  const { alerts } = await inbox('seller', { groupOptionKey });
  const skillet = alerts.find(({ title }) => title === 'Cast iron skillet, 12 inch');
  expect(skillet).toMatchObject({ type: 'grouped_listing_row', read: false });
  expect(skillet?.alertRows).toHaveLength(3);
  const filters = [{ key: 'listing', value: skillet?.objectId }];
  const inside = await inbox('seller', { groupOptionKey, filters });
  expect(inside.alerts.map(({ type }) => type)).toEqual(['message', 'message', 'message']);
});

it('pins up to 25 conversations', async () => {
  const { alerts } = await inbox('seller');
  const pin = (alertId: string, action: 'PIN' | 'UNPIN' = 'PIN') =>
    backend.ask(UpdatePinnedStatusDocument, { input: { alertId, action } }, { as: 'seller' });
  for (const { id } of alerts) expect((await pin(id)).data?.updateAlertPinning?.success).toBe(true);
  expect((await inbox('seller')).pinned).toHaveLength(25);
  const input = { listingId: 'walnut-mantel-clock-with-1001', text: 'Hello' };
  const { data } = await backend.ask(PostFirstMessageDocument, { input }, { as: 'buyer' });
  const alertId = `chat-${data?.postFirstMessage?.discussionId}`;
  expect((await pin(alertId)).errors).toMatchObject([{ extensions: { code: 'TOO_MANY_PINNED' } }]);
  await pin(alerts[0]?.id ?? '', 'UNPIN');
  expect((await pin(alertId)).data?.updateAlertPinning?.success).toBe(true);
});
