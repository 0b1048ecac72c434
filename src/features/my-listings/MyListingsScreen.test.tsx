import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { forceExperiments } from '@/config/experiments/experimentClient';
import { refusal } from '@/data/testing/fakeServer';
import { emitSellingEvent } from '@/domain/selling/sellingEvents';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  BulkArchiveListingDocument,
  BulkUnarchiveListingDocument,
  FetchMyListingsDataDocument,
  MarkListingSoldDocument,
} from '@/graphql/generated/my-listings';
import { ListingState } from '@/graphql/generated/schema';
import { SellerPerformanceSummaryDocument } from '@/graphql/generated/seller-performance';
import { layOutAt } from '@/kit/testing/layOutAt';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { selectPromotionOffered, setPromotionOffered } from '@/state/slices/myListings';
import { store } from '@/state/store';
import { MyListingsScreen } from './MyListingsScreen';
import { MyListingsV2Screen } from './MyListingsV2Screen';

const PAGE = 20;

interface Thing {
  listingId: string;
  title: string;
  isArchived: boolean;
}

/** What the seller has, as the server knows it. */
let things: Thing[];
let isWorthPromoting: boolean;

const createThings = (count: number): Thing[] =>
  Array.from({ length: count }, (_, index) => ({
    listingId: `thing-${index + 1}`,
    title: `Thing ${index + 1}`,
    isArchived: false,
  }));

const summary = (totalCount: number) => ({
  sellerPerformanceSummary: {
    listingsPosted: { total: 4, lastUpdatedTimestamp: '1700000000000' },
    listingViews: { total: 1250, lastUpdatedTimestamp: '1700000000000' },
    listingsSold: { total: 2, lastUpdatedTimestamp: '1700000000000' },
    insights: { totalCount, lastProcessingTimestamp: '1700000000000' },
  },
});

beforeEach(() => {
  forceExperiments({});
  things = createThings(3);
  isWorthPromoting = false;
  server.answer(SellerPerformanceSummaryDocument, summary(0));
  server.answer(FetchMyListingsDataDocument, ({ filters, nextPageCursor }) => {
    const read = (name: string) => [filters].flat().find((one) => one?.key === name)?.value ?? '';
    const found = things.filter(
      ({ title, isArchived }) =>
        isArchived === (read('status') === 'archived') && title.includes(read('query')),
    );
    const start = found.findIndex(({ listingId }) => listingId === nextPageCursor) + 1;
    const end = start + PAGE;
    return {
      myListingsData: {
        nextPageCursor: end < found.length ? found[end - 1]?.listingId : null,
        listings: found.slice(start, end).map(({ listingId, title }) => ({
          id: listingId.slice(6),
          listingId,
          title,
          state: ListingState.Listed,
          viewCount: 3,
          discussionCount: 1,
          itemActions: { promos: isWorthPromoting ? [{}] : [] },
        })),
      },
    };
  });
  server.answer(BulkArchiveListingDocument, ({ listingIds }) => {
    for (const thing of things) thing.isArchived ||= [listingIds].flat().includes(thing.listingId);
    return { bulkArchiveListing: true };
  });
});

const open = (params = {}, Screen = MyListingsScreen) =>
  openScreen(Screen, {
    route: MyListingsRoute.MyListings,
    params,
    user: {},
    leadsTo: [LDNavigableRoute.SellingItemDashboard, MyListingsRoute.SellerPerformanceDashboard],
  });

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const row = (index: number, part?: string) =>
  screen.findByTestId(['MyListingsListItem', index, part].filter((name) => name !== undefined).join('.'));
/** Recycled rows stand in any order. */
const titles = () =>
  screen
    .queryAllByTestId(/^MyListingsListItem\.\d+\.title$/)
    .map(({ props }) => props.children)
    .sort();
const requests = () => server.sent('FetchMyListingsData');

it('shows a listing and opens it', async () => {
  await open();
  expect(await within(await row(0)).findByText('3 views, 1 conversation')).toBeVisible();
  await userEvent.press(await row(0));
  expect(await screen.findByText(/^\/selling-dashboard .*thing-1/)).toBeVisible();
});

it('marks a listing sold after a question, without loading the list again', async () => {
  server.answer(MarkListingSoldDocument, { markListingSold: true });
  await open();
  await userEvent.press(within(await row(0, 'actionButtons')).getByRole('button', { name: 'Mark sold' }));
  await screen.findByText('Mark listing as sold');
  expect(server.sent('MarkListingSold')).toHaveLength(0);
  await userEvent.press(screen.getAllByRole('button', { name: 'Mark sold' }).at(-1) ?? (await row(0)));
  await waitFor(() => expect(server.sent('MarkListingSold')).toHaveLength(1));
  expect(await within(await row(0)).findByText('Sold')).toBeVisible();
  expect(server.sent('MarkListingSold')[0]?.variables).toEqual({ listingId: 'thing-1' });
  expect(requests()).toHaveLength(1);
});

it('shows a new listing also if the list that has it is lost on its way', async () => {
  await open();
  await row(0);
  things = createThings(4);
  const { FetchMyListingsData } = server.handlers;
  server.handlers.FetchMyListingsData = () => {
    Object.assign(server.handlers, { FetchMyListingsData });
    throw new TypeError('Network request failed');
  };
  act(() => emitSellingEvent({ newListingPosted: true }));
  await waitFor(() => expect(titles()).toHaveLength(4), { timeout: 3000 });
});

it('keeps all but the first action behind an ellipsis for those who try that', async () => {
  forceExperiments({ sell_promote_selling_dashboard_ctas: { isSingleBtnAndEllipsis: true } });
  server.answer(FetchMyListingsDataDocument, {
    myListingsData: {
      listings: [
        {
          listingId: 'thing-1',
          state: ListingState.Listed,
          discussionCount: 1,
          itemActions: { promos: [{ promoType: 'bump' }] },
        },
      ],
    },
  });
  await open();
  const buttons = within(await row(0, 'actionButtons'));
  expect(buttons.getByRole('button', { name: 'Sell 2x faster' })).toBeVisible();
  expect(buttons.queryByRole('button', { name: 'Mark sold' })).toBeNull();
  await press('More');
  await press('Mark sold');
  expect(await screen.findByText('Mark listing as sold')).toBeOnTheScreen();
});

describe('the choice of several listings', () => {
  const tick = async (...indices: number[]) => {
    for (const index of indices) await userEvent.press(await row(index));
  };

  it('archives exactly what is ticked, and is over then', async () => {
    await open();
    await row(0);
    await press('Edit');
    await tick(0, 1, 1, 2);
    await press('Archive');
    await waitFor(() => expect(titles()).toEqual(['Thing 2']));
    expect(server.sent('BulkArchiveListing')[0]?.variables).toEqual({ listingIds: ['thing-1', 'thing-3'] });
    await press('Edit');
    expect(screen.getByRole('button', { name: 'Archive' })).toBeDisabled();
  });

  it('brings archived listings back, and forgets what was ticked when it is cancelled', async () => {
    things = createThings(3).map((thing, index) => ({ ...thing, isArchived: index < 2 }));
    server.answer(BulkUnarchiveListingDocument, ({ listingIds }) => {
      for (const thing of things) thing.isArchived &&= ![listingIds].flat().includes(thing.listingId);
      return { bulkUnarchiveListing: true };
    });
    await open({ status: 'archived' });
    await row(1);
    await press('Edit');
    await tick(0, 1);
    await press('Cancel');
    await press('Edit');
    expect(screen.getByRole('button', { name: 'Unarchive' })).toBeDisabled();
    await tick(1);
    await press('Unarchive');
    await waitFor(() => expect(titles()).toEqual(['Thing 1']));
    expect(server.sent('BulkUnarchiveListing')[0]?.variables).toEqual({ listingIds: ['thing-2'] });
  });

  it('says after a failure in the middle what is done, and goes on with the rest', async () => {
    things = createThings(60);
    const { BulkArchiveListing } = server.handlers;
    await open();
    await row(0);
    for (const page of [2, 3]) {
      await act(async () => screen.getByTestId('MyListingsList').props.onEndReached?.());
      await waitFor(() => expect(requests().length).toBeGreaterThanOrEqual(page));
    }
    await press('Edit');
    await userEvent.press(screen.getByRole('checkbox', { name: 'Select all' }));
    expect(screen.getByText('60 selected')).toBeVisible();
    server.handlers.BulkArchiveListing = (request) =>
      server.sent('BulkArchiveListing').length > 1 ? refusal(500) : (BulkArchiveListing?.(request) ?? {});
    await press('Archive');
    await screen.findByText('50 of 60 listings archived');
    expect(screen.getByText('10 selected')).toBeVisible();
    await press('Got it');

    Object.assign(server.handlers, { BulkArchiveListing });
    await press('Archive');
    expect(await screen.findByText('No active listings')).toBeVisible();
    expect(server.sent('BulkArchiveListing').at(-1)?.variables).toEqual({
      listingIds: things.slice(50).map(({ listingId }) => listingId),
    });
  });
});

it('goes on to the next page when all that was loaded is gone, and does not insist when that fails', async () => {
  things = createThings(25);
  const { FetchMyListingsData } = server.handlers;
  server.handlers.FetchMyListingsData = (request) => {
    if (request.variables.nextPageCursor) return refusal(500);
    return things[0]?.isArchived ? new Promise(() => undefined) : (FetchMyListingsData?.(request) ?? {});
  };
  await open();
  await row(0);
  await press('Edit');
  await userEvent.press(screen.getByRole('checkbox', { name: 'Select all' }));
  await press('Archive');
  const retry = await screen.findByRole('button', { name: 'Retry' });
  const asked = requests().length;
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(requests()).toHaveLength(asked);
  // Another try leaves the button where people aim at it.
  fireEvent(screen.getByTestId('MyListingsList'), 'endReached');
  expect(retry).toBeVisible();
  Object.assign(server.handlers, { FetchMyListingsData });
  await userEvent.press(retry);
  await waitFor(() => expect(titles()[0]).toBe('Thing 21'));
});

it('begins as whoever opened it has asked, and shows a new post among all others', async () => {
  things = createThings(3).map((thing, index) => ({ ...thing, isArchived: index === 1 }));
  await open({ status: 'archived' });
  await waitFor(() => expect(titles()).toEqual(['Thing 2']));
  expect(navigationRef.getCurrentRoute()?.params).not.toHaveProperty('status');
  await act(async () => emitSellingEvent({ newListingPosted: true }));
  await waitFor(() => expect(titles()).toEqual(['Thing 1', 'Thing 3']));
});

it('searches titles, and shows again at once what was there before', async () => {
  await open();
  await row(0);
  await press('Search');
  const field = await screen.findByTestId(/SearchBoxInput$/);
  await userEvent.type(field, 'Thing 2', { submitEditing: true });
  await waitFor(() => expect(titles()).toEqual(['Thing 2']));
  server.handlers.FetchMyListingsData = () => new Promise(() => undefined);
  await press('Clear');
  await waitFor(() => expect(titles()).toEqual(['Thing 1', 'Thing 2', 'Thing 3']));
});

it.each([
  ['older', MyListingsScreen],
  ['newer', MyListingsV2Screen],
])('sums up the last days in its %s look, and leads to what could be better', async (_, Screen) => {
  server.answer(SellerPerformanceSummaryDocument, summary(11));
  await open({}, Screen);
  expect(await screen.findByText('1.2K')).toBeVisible();
  await press('Insights (10+)');
  expect(await screen.findByText(/^SellerPerformanceDashboard/)).toBeVisible();
  expect(store.getState().myListings.sellerInsightsTimestamp).toBe('1700000000000');
});

it('points out the insights on a visit that leaves their button in sight', async () => {
  jest.useFakeTimers();
  server.answer(SellerPerformanceSummaryDocument, summary(4));
  const look = () => act(() => jest.advanceTimersByTimeAsync(7000));
  const hint = () => screen.queryByText('You have 4 new selling insights');
  layOutAt(200, -300, 150, 40);
  await open();
  await look();
  expect(hint()).toBeNull();
  layOutAt(200, 100, 150, 40);
  act(() => navigationRef.navigate(MyListingsRoute.SellerPerformanceDashboard));
  await look();
  act(() => navigationRef.goBack());
  await look();
  expect(hint()).toBeOnTheScreen();
  jest.useRealTimers();
});

it('lets sellers ask again for numbers that could not be loaded', async () => {
  server.handlers.SellerPerformanceSummary = () => refusal(500);
  await open();
  const failure = await screen.findByText('Unable to load stats');
  server.answer(SellerPerformanceSummaryDocument, summary(0));
  await userEvent.press(failure);
  expect(await screen.findByText('1.2K')).toBeVisible();
});

/** Heights above the list: of the line that always stands there, and of the offer. */
const [LINE, OFFER] = [8, 48];

it.each([
  [false, false, LINE, LINE],
  [false, true, LINE, undefined],
  [true, true, OFFER, undefined],
])('offered last time %s, now %s: the room above the list is %s, then %s', async (was, is, before, after) => {
  forceExperiments({ sell_vantaro_my_listings_banner: { showSellMoreSellFasterBanner: true } });
  store.dispatch(setPromotionOffered(was));
  isWorthPromoting = is;
  const answer = server.handlers.FetchMyListingsData;
  let arrive = () => {};
  server.handlers.FetchMyListingsData = async (request) => {
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
    return answer?.(request) ?? {};
  };
  const readRoom = () =>
    StyleSheet.flatten(screen.queryByTestId('MyListingsPromotionRoom')?.props.style)?.height;
  await open();
  expect(readRoom()).toBe(before);
  await act(async () => arrive());
  await row(0);
  expect(readRoom()).toBe(after);
  expect(selectPromotionOffered(store.getState())).toBe(is);
});
