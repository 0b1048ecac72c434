import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { DeleteLocalEventPostDocument, MyLocalEventFeedDocument } from '@/graphql/generated/events';
import type { MyLocalEventStatus } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { MyEventsRoute } from '@/navigation/routes/selling';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { MyLocalEventsScreen } from './MyLocalEventsScreen';

const user = userEvent.setup();

const event = (id: string, status: MyLocalEventStatus) => ({
  id,
  status,
  title: `Event ${id}`,
  createdDate: 'Jun 5, 2026',
});

/** Behind a sheet or dialog. */
const below = { includeHiddenElements: true };

const choose = async (action: string) => {
  await user.press(await screen.findByRole('button', { name: 'More actions' }));
  await user.press(await screen.findByText(action));
};

beforeEach(async () => {
  clearRecordedCalls();
  server.answer(MyLocalEventFeedDocument, ({ params }) => ({
    myLocalEventFeed: {
      events: JSON.stringify(params).includes('page_cursor')
        ? [event('3', 'UNKNOWN')]
        : [event('1', 'ACTIVE'), event('2', 'INACTIVE')],
      pageCursor: null,
    },
  }));
  await openScreen(MyLocalEventsScreen, {
    route: MyEventsRoute.MyEvents,
    user: {},
    leadsTo: [LocalEventPostingRoute.LocalEventPostingStack, LDNavigableRoute.ErrorDialog],
  });
});

test('only an event that lies ahead can be changed', async () => {
  expect(await screen.findByText('Ended')).toBeOnTheScreen();
  expect(screen.getAllByText('Posted Jun 5, 2026')).toHaveLength(2);
  await user.press(screen.getByRole('button', { name: 'Edit' }));
  expect(await screen.findByText(/^LocalEventPostingStack.*"eventId":"1"/)).toBeOnTheScreen();
});

test('an event is deleted once somebody has said so twice', async () => {
  server.answer(DeleteLocalEventPostDocument, { deleteLocalEventPost: { success: true } });
  await choose('Delete this event');
  await user.press(await screen.findByText('Delete', below));
  expect(await screen.findByText('Event deleted', below)).toBeOnTheScreen();
  expect(screen.queryByText('Event 1', below)).not.toBeOnTheScreen();
  expect(screen.getByText('Event 2', below)).toBeOnTheScreen();
});

test('an event that couldn’t be deleted stays', async () => {
  server.answer(DeleteLocalEventPostDocument, { deleteLocalEventPost: { success: false } });
  await choose('Delete this event');
  await user.press(await screen.findByText('Delete', below));
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  expect(screen.getByText('Event 1', below)).toBeOnTheScreen();
});

test('an event is shared by its address', async () => {
  await choose('Share this event');
  await screen.findByText('Event 1', below);
  expect(JSON.stringify(recordedCalls('links'))).toContain('"/local-events/detail/1"');
});
