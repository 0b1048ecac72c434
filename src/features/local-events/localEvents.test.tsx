import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import {
  GetLocalEventFeedDocument,
  LocalEventDetailsDocument,
  type LocalEventDetailsFragment,
} from '@/graphql/generated/events';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { ProfileRoute } from '@/navigation/routes/people';
import { resetPermissions, setPermission } from '@/platform/permissions/permissionService.web';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { LocalEventDetailScreen } from './detail/LocalEventDetailScreen';
import { LocalEventsFeedScreen } from './feed/LocalEventsFeedScreen';
import { getDateText } from './tile/getDateText';

const user = userEvent.setup();

const event: Partial<LocalEventDetailsFragment> & { id: string } = {
  id: '7',
  ownerId: 5,
  title: 'Lantern walk',
  startDate: '2026-06-06T23:00:00.000Z',
  endDate: '2026-06-07T01:00:00',
  timeZone: 'America/Chicago',
  neighborhood: 'Springfield, IL',
  address: '12 Main St',
  price: 'Free',
  hasEnded: false,
  categories: [],
  pills: [],
};

beforeEach(() => {
  clearRecordedCalls();
  resetPermissions();
});

test.each([
  ['Sat, Jun 6', false, 'Sat, Jun 6 · 6 PM'],
  ['Sat, Jun 6', true, 'Today · 6 PM'],
  ['Jun 6 - Jun 8', false, 'Jun 6 - Jun 8 · 6 PM'],
  ['Jun 6 - Jun 8', true, 'Today - Jun 8 · 6 PM'],
])('an event on "%s" (today: %s) is on "%s"', (date, isToday, expected) => {
  const formattedDate = { date, isToday, time: '6 PM', month: null, dayOfMonth: null, dayOfWeek: null };
  expect(getDateText({ formattedDate })).toBe(expected);
});

describe('the feed', () => {
  const tile = {
    __typename: 'ModularFeedTileLocalEvent' as const,
    tileId: '7',
    tileType: ModularFeedTileType.LocalEvent,
    localEvent: { id: '7', title: 'Lantern walk', categories: ['Family', 'Music'] },
  };

  beforeEach(async () => {
    server.answer(GetLocalEventFeedDocument, ({ input: { searchParams } }) => {
      const isSelected = JSON.stringify(searchParams).includes('event_free');
      const free = {
        __typename: 'ModularFeedSelectionListFilter' as const,
        targetName: 'event_free',
        shortcutLabel: 'Free',
        options: [{ label: 'Free', value: 'true', isSelected, isDefault: false }],
      };
      return { modularFeed: { looseTiles: isSelected ? [] : [tile], pageCursor: null, filters: [free] } };
    });
    await openScreen(LocalEventsFeedScreen, {
      route: LocalEventsRoute.LocalEvents,
      leadsTo: [LocalEventsRoute.LocalEventsDetails],
    });
  });

  test('opens an event anew each time', async () => {
    expect(await screen.findByText('Family')).toBeOnTheScreen();
    expect(screen.queryByText('Music')).not.toBeOnTheScreen();
    await user.press(screen.getByText('Lantern walk'));
    expect(await screen.findByText(/^LocalEventsDetails .*"salt":"[^"]+","id":"7"/)).toBeOnTheScreen();
  });

  test('offers to take back the filters that have left nothing', async () => {
    const log = jest.spyOn(firebaseAnalytics, 'logEvent');
    await user.press(await screen.findByText('Free'));
    const reset = await screen.findByRole('button', { name: 'Reset my filters' });
    const emptyStates = log.mock.calls.filter(([, data]) => data?.element_type === 'EmptyState');
    expect(emptyStates).toHaveLength(1);
    await user.press(reset);
    expect(await screen.findByText('Lantern walk')).toBeOnTheScreen();
  });
});

describe('the page of an event', () => {
  const open = (changes: object = {}) => {
    server.answer(LocalEventDetailsDocument, { localEventDetails: { ...event, ...changes } });
    return openScreen(LocalEventDetailScreen, {
      route: LocalEventsRoute.LocalEventsDetails,
      params: { id: '7' },
      leadsTo: [ProfileRoute.PublicProfile, LDNavigableRoute.PermissionsDialog],
    });
  };

  test('puts the event into the calendar, at the time of its place', async () => {
    URL.createObjectURL = () => 'blob:';
    globalThis.document = { createElement: () => ({ click: () => undefined }) } as unknown as Document;
    await open();
    await user.press(await screen.findByRole('button', { name: 'Add to calendar' }));
    expect(await screen.findByRole('button', { name: 'Saved to calendar' })).toBeOnTheScreen();
    expect(recordedCalls('calendar')[0]?.details).toMatchObject({
      startDate: '2026-06-06T23:00:00.000Z',
      endDate: '2026-06-07T06:00:00.000Z',
      notes: 'rivurederu:///local-events/detail/7',
    });
  });

  test('shows the way to the settings to whoever has refused the calendar', async () => {
    setPermission('android.permission.WRITE_CALENDAR', 'blocked');
    await open();
    await user.press(await screen.findByRole('button', { name: 'Add to calendar' }));
    await routerIsFree();
    expect(await screen.findByText(/needs to access your calendar/)).toBeOnTheScreen();
    expect(recordedCalls('calendar')).toEqual([]);
  });

  test('leads to the tickets, and to who invites unless that is the marketplace', async () => {
    const ownerProfile = { userId: 5, name: 'Maya' };
    await open({ ticketLink: 'https://tickets.test', ownerProfile });
    expect(await screen.findByRole('button', { name: 'Get tickets' })).toBeOnTheScreen();
    expect(screen.getAllByRole('button', { name: 'Add to calendar' })).toHaveLength(1);
    await user.press(screen.getByText('Maya'));
    expect(await screen.findByText(/PublicProfile.*"userId":"5"/)).toBeOnTheScreen();

    await routerIsFree();
    await open({ ownerId: 2, ownerProfile });
    expect(screen.queryByText('Maya')).not.toBeOnTheScreen();
  });

  test('tells an event that is gone from a request that failed', async () => {
    server.answer(LocalEventDetailsDocument, () => refusal('BROKEN'));
    await openScreen(LocalEventDetailScreen, { params: { id: '8' } });
    expect(await screen.findByRole('button', { name: 'Retry' })).toBeOnTheScreen();
    server.answer(LocalEventDetailsDocument, () => refusal(404));
    await openScreen(LocalEventDetailScreen, { params: { id: '9' } });
    expect(await screen.findByText('This event isn’t available')).toBeOnTheScreen();
  });
});
