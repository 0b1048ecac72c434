import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { realtimeStream } from '@/data/realtime/realtimeStream';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { UpdatePinnedStatusDocument } from '@/graphql/generated/inbox';
import type { InboxAlertsInput } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { MessagesRoute } from '@/navigation/routes/messages';
import { pressBack } from '@/platform/screen/back.web';
import { asyncStore } from '@/platform/storage/asyncStore';
import { InboxScreen } from './InboxScreen';
import { createInbox } from './testing/createInbox';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const openRoute = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();

let inbox: ReturnType<typeof createInbox>;

type Ids = { variables: { alertIds?: string[]; ids?: string[] } };

beforeEach(async () => {
  jest.useFakeTimers();
  inbox = createInbox(
    { id: 'a', title: 'Ann', read: false },
    { id: 'b', title: 'Bob', read: true },
    { id: 'c', title: 'Cleo', read: false },
  );
  Object.assign(server.handlers, {
    GetInboxAlerts: ({ variables }: { variables: { input: InboxAlertsInput } }) =>
      inbox.answer(variables.input),
    GetUnreadAlertCount: () => refusal(500),
    MarkNotificationRead: () => ({ data: { markNotificationRead: true } }),
    BulkMarkAlertsRead: ({ variables: { alertIds = [] } }: Ids) => ({
      data: { bulkMarkAlertsRead: inbox.mark(alertIds, true) },
    }),
    BulkMarkAlertsUnread: ({ variables: { alertIds = [] } }: Ids) => ({
      data: { bulkMarkAlertsUnread: inbox.mark(alertIds, false) },
    }),
    ArchiveChats: ({ variables: { ids = [] } }: Ids) => ({ data: { archiveChats: inbox.remove(ids) } }),
  });
  await asyncStore.removeItem('INBOX_DISPLAY_OPTIONS');
});
afterEach(() => {
  jest.clearAllMocks();
  jest.useRealTimers();
});

const show = () => openScreen(InboxScreen, { user: {}, leadsTo: [MessagesRoute.Discussion] });

async function open() {
  await show();
  await row('Ann');
}

const row = (name: string) => screen.findByRole('button', { name: new RegExp(`${name}, Hello`) });
/** Until the server has answered, but rows that change places are still on their way. */
const settle = () => jest.advanceTimersByTimeAsync(100);

const tap = (element: ReactTestInstance) =>
  act(async () => {
    fireEvent.press(element);
    await settle();
  });
const press = async (name: string) => tap(await screen.findByRole('button', { name }));
const tick = async (...names: string[]) => {
  for (const name of names) await tap(await row(name));
};
const hear = (name: string) =>
  act(async () => {
    realtimeStream.publish({ name });
    await settle();
  });
/** The place in the list that holds the row. */
function cellOf(element: ReactTestInstance | null): ViewStyle {
  const style = StyleSheet.flatten<ViewStyle>(element?.props.style);
  return style?.top === undefined ? cellOf(element?.parent ?? null) : style;
}

const loads = () => server.sent('GetInboxAlerts').length;

test('a row tells what is new, and is read once it has been opened', async () => {
  await open();
  expect(await row('Ann')).toHaveProp('accessibilityLabel', expect.stringMatching(/^Unread, Ann, .* ago$/));
  await tap(await row('Ann'));
  expect(screen.getByText(/^Discussion/)).toBeVisible();
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ discussionId: 'discussion-a' });
  expect(server.sent('MarkNotificationRead')).toHaveLength(1);
  inbox.mark(['a'], true);
  await act(async () => navigationRef.goBack());
  expect(await screen.findByRole('button', { name: /^Ann/ })).toBeVisible();
});

test('a conversation is pinned from its row, and let go again', async () => {
  inbox = createInbox(
    { id: 'a', title: 'Ann', read: true },
    { id: 'b', title: 'Bob', read: true, pinned: true },
  );
  server.answer(UpdatePinnedStatusDocument, { updateAlertPinning: { success: true } });
  await open();
  await press('Pin, Ann');
  await press('Unpin, Bob');
  expect(server.sent('UpdatePinnedStatus').map(({ variables }) => variables.input)).toEqual([
    { alertId: 'a', action: 'PIN' },
    { alertId: 'b', action: 'UNPIN' },
  ]);
});

test('chosen rows are marked together, and none of them stays chosen', async () => {
  await open();
  await press('Edit');
  expect(screen.getByRole('button', { name: 'Mark read' })).toBeDisabled();
  await tick('Ann', 'Bob');
  await press('Mark read');
  expect(server.sent('BulkMarkAlertsRead')[0]?.variables).toEqual({ alertIds: ['a', 'b'] });
  await press('Edit');
  expect(await row('Ann')).not.toBeSelected();
  await tick('Bob');
  await press('Mark unread');
  expect(server.sent('BulkMarkAlertsUnread')[0]?.variables).toEqual({ alertIds: ['b'] });

  await press('Edit');
  await tick('Cleo');
  act(() => void pressBack());
  await press('Edit');
  await tick('Ann');
  await press('Delete');
  expect(server.sent('ArchiveChats')[0]?.variables).toEqual({ ids: ['a'] });
  expect(screen.queryByRole('button', { name: /Ann, Hello/ })).toBeNull();
});

test('a refused deletion is told, and the choice outlives the dialog that does so', async () => {
  server.handlers.ArchiveChats = () => ({ data: { archiveChats: false } });
  presentError.mockImplementationOnce(() => navigationRef.navigate('Discussion'));
  await open();
  await press('Edit');
  await tick('Ann');
  await press('Delete');
  expect(presentError).toHaveBeenCalledTimes(1);
  await act(async () => navigationRef.goBack());
  expect(await row('Ann')).toBeSelected();
  expect(screen.getByRole('button', { name: 'Delete' })).toBeEnabled();
});

test('another order that cannot be loaded leaves the list and the way back', async () => {
  await open();
  const { GetInboxAlerts } = server.handlers;
  server.handlers.GetInboxAlerts = () => refusal(404);
  const group = () => screen.getByRole('switch', { name: 'Group by listing' });
  await tap(group());
  await waitFor(() => expect(presentError).toHaveBeenCalledTimes(1));
  expect(await row('Ann')).toBeVisible();
  expect(group()).not.toBeChecked();
  expect(screen.getByRole('button', { name: 'Edit' })).toBeVisible();
  Object.assign(server.handlers, { GetInboxAlerts });
  await tap(group());
  expect(group()).toBeChecked();
  expect(presentError).toHaveBeenCalledTimes(1);
});

test('twenty rows are asked about first, nineteen are not', async () => {
  const crowd = Array.from({ length: 19 }, (_, id) => ({ id: String(id), title: 'Guest', read: false }));
  inbox = createInbox({ id: 'a', title: 'Ann', read: false }, ...crowd);
  await open();
  await press('Edit');
  await tap(screen.getByRole('checkbox', { name: 'Select all' }));
  await press('Delete');
  expect(server.sent('ArchiveChats')).toHaveLength(0);
  const question = openRoute.mock.lastCall?.[1];
  expect(question).toMatchObject({ title: 'Delete messages?', body: expect.stringContaining('20 messages') });

  await tick('Ann');
  openRoute.mockClear();
  await press('Delete');
  expect(openRoute).not.toHaveBeenCalled();
  expect(server.sent('ArchiveChats')[0]?.variables.ids).toHaveLength(19);
  expect(screen.getAllByRole('button', { name: /Hello/ })).toHaveLength(1);
});

test('the list is loaded once, again for each message, and stands still while rows are chosen', async () => {
  await open();
  expect(loads()).toBe(1);
  inbox.receive('c');
  await hear('new_chat_message');
  const cleo = await row('Cleo');
  expect(cellOf(cleo)).toMatchObject({ top: 0, pointerEvents: 'none' });
  await waitFor(() => expect(cellOf(cleo)).not.toHaveProperty('pointerEvents'));
  await hear('update_chat_message_read');
  expect(loads()).toBe(2);

  await press('Edit');
  await hear('new_chat_message');
  expect(loads()).toBe(2);
  await press('Done');
  await waitFor(() => expect(loads()).toBe(3));
});

test('rows keep their places under a finger', async () => {
  await open();
  const list = screen.getByTestId('inbox-screen');
  fireEvent(list, 'touchStart');
  inbox.remove(['a']);
  await hear('new_chat_message');
  await waitFor(() => expect(loads()).toBe(2));
  expect(await row('Ann')).toBeVisible();
  fireEvent(list, 'touchEnd');
  await waitFor(() => expect(screen.queryByRole('button', { name: /Ann, Hello/ })).toBeNull());
});

test('a failed load can be tried again, and a later one takes nothing away', async () => {
  const { GetInboxAlerts } = server.handlers;
  server.handlers.GetInboxAlerts = () => refusal(400);
  await show();
  await screen.findByRole('button', { name: 'Retry' });
  Object.assign(server.handlers, { GetInboxAlerts });
  await press('Retry');
  await row('Ann');
  server.handlers.GetInboxAlerts = () => refusal(400);
  await hear('new_chat_message');
  expect(await row('Ann')).toBeVisible();
  expect(presentError).not.toHaveBeenCalled();
});

test('the order is kept for the next time, and sleeps while the list is grouped', async () => {
  await open();
  await press('Sort: newest');
  const sheet: { updateInboxSortOption?: (key: string) => void } = { ...openRoute.mock.lastCall?.[1] };
  act(() => sheet.updateInboxSortOption?.('oldest'));
  await screen.findByRole('button', { name: 'Sort: oldest' });
  await tap(screen.getByRole('switch', { name: 'Group by listing' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull());
  screen.unmount();
  await open();
  const inputs = server.sent('GetInboxAlerts').map(({ variables }) => variables.input);
  expect(inputs).toEqual([
    { type: 'INBOX' },
    { type: 'INBOX', sortOptionKey: 'oldest' },
    { type: 'INBOX', groupOptionKey: 'listing' },
    { type: 'INBOX', groupOptionKey: 'listing' },
  ]);
});
