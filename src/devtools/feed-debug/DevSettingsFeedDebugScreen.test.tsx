import { act, screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  GetListingItemAndOwnerForFeedDebugMenuDocument,
  GetListingItemForFeedDebugMenuDocument,
} from '@/graphql/generated/feed-debug';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import {
  INITIAL_ATTRIBUTES_TO_RENDER,
  setAttributesToRender,
  setFocusedFeedData,
  setShouldFetchFeedDebugInformation,
} from '@/state/slices/feedDebug';
import { store } from '@/state/store';
import { DevSettingsFeedDebugScreen } from './DevSettingsFeedDebugScreen';

const user = userEvent.setup();
const openTab = (name: string) => user.press(screen.getByRole('tab', { name }));

const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));

const report = (changes: object = {}) =>
  dispatch(
    setFocusedFeedData({
      feedTileListingIds: ['sofa', 'gone', 'sofa'],
      promotedListingIds: ['sofa'],
      shippingListingIds: [],
      tileTypes: { counts: { [ModularFeedTileType.Listing]: { title: 'LISTING', value: 3 } }, total: 3 },
      attributesToRender: { ...INITIAL_ATTRIBUTES_TO_RENDER, score: true },
      renderableTileAttributes: {},
      lastViewedListingIds: ['lamp'],
      rankingStats: [{ key: 'radius', value: '50 miles' }],
      modules: [],
      ...changes,
    }),
  );

beforeEach(async () => {
  dispatch(setShouldFetchFeedDebugInformation(false));
  report();
  await openScreen(DevSettingsFeedDebugScreen);
});

test('what only the server knows shows once it is asked for', async () => {
  expect(screen.queryByText('50 miles')).not.toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Enable Debug Data Fetching' }));
  expect(screen.getByText('50 miles')).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Enable fetch debug info' })).toBeChecked();
});

test('listings that are gone can be asked for again, and a seller can be picked out', async () => {
  const known = { id: '1', listingId: 'sofa', ownerId: 7, owner: { id: 7, profile: { name: 'Maya' } } };
  server.answer(GetListingItemForFeedDebugMenuDocument, ({ listingId }) => ({
    listing: listingId === 'sofa' ? known : null,
  }));
  await openTab('Users');
  const load = () => user.press(screen.getByRole('button', { name: /^Load 100 Listings/ }));
  await load();
  expect(await screen.findByText('Loaded listings 2/3')).toBeOnTheScreen();
  await load();
  expect(server.sent('GetListingItemForFeedDebugMenu').map(({ variables }) => variables.listingId)).toEqual([
    'sofa',
    'gone',
    'gone',
  ]);
  await user.press(screen.getByRole('button', { name: /^7 Maya/ }));
  expect(screen.getByRole('button', { name: /^7 Maya/ })).toBeSelected();
});

test('a new report leaves the choice of attributes alone', async () => {
  dispatch(setAttributesToRender({ ...INITIAL_ATTRIBUTES_TO_RENDER, score: false }));
  report({ attributesToRender: { score: true, age: true } });
  expect(store.getState().feedDebug.attributesToRender).toEqual({ score: false, age: true });
});

test('last viewed items tell of themselves, or of their owners', async () => {
  dispatch(setShouldFetchFeedDebugInformation(true));
  server.answer(GetListingItemAndOwnerForFeedDebugMenuDocument, {
    listing: {
      id: '2',
      listingId: 'lamp',
      title: 'Lamp',
      owner: { id: 7, profile: { name: 'Maya', itemsPurchased: 3, itemsSold: 0 } },
    },
  });
  await openTab('LVIs');
  expect(await screen.findByText('Lamp')).toBeOnTheScreen();
  await user.press(screen.getByRole('switch', { name: 'Owner' }));
  expect(screen.getByText('Maya 3 bought')).toBeOnTheScreen();
  expect(screen.getByText('No active date - No response time')).toBeOnTheScreen();
});
