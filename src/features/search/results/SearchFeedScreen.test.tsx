import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { type Known, refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetCategoryTaxonomyDocument } from '@/graphql/generated/app';
import { GetModularFeedDocument, type GetModularFeedQuery } from '@/graphql/generated/feed';
import { FeedQueryDecisionType } from '@/graphql/generated/schema';
import { CreateSearchAlertDocument, DeleteSearchAlertByIdDocument } from '@/graphql/generated/search-alerts';
import { layOutAt } from '@/kit/testing/layOutAt';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { FavoritesRoute } from '@/navigation/routes/search';
import { SearchFeedScreen } from './SearchFeedScreen';

const Results = () => <SearchFeedScreen params={{ q: 'lmap' }} />;

type Answer = NonNullable<GetModularFeedQuery['modularFeed']>;

const deliveryFilter = {
  __typename: 'ModularFeedSelectionListFilter' as const,
  targetName: DELIVERY_FLAGS_FILTER_NAME,
  options: [],
};

/** The alert that the server holds for the search. */
let alertId: string | null;

function answerFeed(more: Known<Answer> = {}) {
  server.answer(GetModularFeedDocument, () => ({
    modularFeed: {
      looseTiles: [],
      query: { originalQuery: 'lmap' },
      searchAlert: { alertId, alertCount: alertId ? 1 : 0 },
      ...more,
    },
  }));
}

const alreadySet = () =>
  refusal('SEARCH_ALERT_EXISTS', 'You already get alerts', {
    originalError: { code: 400, error: { title: 'Alert already exists' } },
  });

const open = () =>
  openScreen(Results, { user: {}, leadsTo: [FavoritesRoute.SavedSearches, LDNavigableRoute.ErrorDialog] });

const press = async (name: string) => userEvent.setup().press(await screen.findByRole('button', { name }));

const bell = () => screen.getByRole('button', { name: 'Search alert' });

const lastSearch = () => {
  const input = server.sent('GetModularFeed').at(-1)?.variables.input as { searchParams: { key: string }[] };
  return input.searchParams;
};

beforeEach(() => {
  alertId = null;
});

it('points out the alert button until somebody has closed that', async () => {
  layOutAt(90, 700, 185, 48);
  answerFeed({ filters: [deliveryFilter] });
  await open();
  expect(await screen.findByText(/^Get notified/)).toBeOnTheScreen();
  await press('Close');
  expect(screen.queryByText(/^Get notified/)).not.toBeOnTheScreen();
  for (const name of ['Shipping', 'All']) {
    await userEvent.setup().press(screen.getByRole('tab', { name }));
    await act(async () => {});
    expect(screen.queryByText(/^Get notified/)).not.toBeOnTheScreen();
  }
});

it('sets the alert of a search once, and takes it back', async () => {
  answerFeed();
  server.answer(CreateSearchAlertDocument, { createSearchAlert: '5' });
  server.answer(DeleteSearchAlertByIdDocument, { deleteSearchAlert: '5' });
  await open();
  await press('Set search alert');
  expect(await screen.findByText('Search alert set')).toBeOnTheScreen();
  expect(bell()).toBeSelected();
  expect(screen.queryByRole('button', { name: 'Set search alert' })).not.toBeOnTheScreen();

  await press('Search alert');
  expect(await screen.findByText('Search alert removed')).toBeOnTheScreen();
  expect(server.sent('CreateSearchAlert')).toHaveLength(1);
  expect(server.sent('DeleteSearchAlertById')).toMatchObject([{ variables: { id: '5' } }]);
});

it('removes an alert that was set elsewhere, once its id is known', async () => {
  answerFeed();
  server.answer(CreateSearchAlertDocument, alreadySet);
  server.answer(DeleteSearchAlertByIdDocument, { deleteSearchAlert: '9' });
  await open();
  await screen.findByRole('button', { name: 'Set search alert' });
  alertId = '9';
  await press('Set search alert');
  expect(await screen.findByText('This alert is already set')).toBeOnTheScreen();
  await press('Remove');
  expect(await screen.findByText('Search alert removed')).toBeOnTheScreen();
  expect(server.sent('DeleteSearchAlertById')).toMatchObject([{ variables: { id: '9' } }]);
});

it.each([
  [FeedQueryDecisionType.OriginalQuery, 'lamp', { q: 'lamp', s: 'CORRECTED_QUERY' }],
  [
    FeedQueryDecisionType.SuggestedQuery,
    'lmap',
    { q: 'lmap', s: 'FORCE_ORIGINAL_QUERY', SKIP_QUERY_CORRECTION: 'true' },
  ],
])('after the decision %s it offers to search for "%s"', async (decisionType, link, params) => {
  answerFeed({ query: { originalQuery: 'lmap', suggestedQuery: 'lamp', appliedQuery: null, decisionType } });
  await open();
  const buttons = await screen.findAllByRole('button', { name: link });
  // The field above shows the keyword, too.
  for (const button of buttons.slice(-1)) await userEvent.setup().press(button);
  const expected = Object.entries(params).map(([key, value]) => ({ key, value }));
  await waitFor(() => expect(lastSearch()).toEqual(expect.arrayContaining(expected)));
});

it('switches between what is picked up and what is shipped', async () => {
  answerFeed({ filters: [deliveryFilter] });
  await open();
  expect(await screen.findByRole('tab', { name: 'All' })).toBeSelected();
  await userEvent.setup().press(screen.getByRole('tab', { name: 'Shipping' }));
  await act(async () => {});
  expect(screen.getByRole('tab', { name: 'Shipping' })).toBeSelected();
  expect(lastSearch()).toEqual(
    expect.arrayContaining([{ key: DELIVERY_FLAGS_FILTER_NAME, value: 'shipping' }]),
  );
});

it('gives a category its name also when that gets lost at first, and never calls it all items', async () => {
  answerFeed({ query: null });
  await openScreen(() => <SearchFeedScreen params={{ cid: '5' }} />);
  await waitFor(() => expect(server.sent('GetCategoryTaxonomy')).toHaveLength(1));
  expect(screen.queryByText('All items')).not.toBeOnTheScreen();
  server.answer(GetCategoryTaxonomyDocument, { getTaxonomy: { children: [{ id: '5', label: 'Vehicles' }] } });
  expect(await screen.findByText('Vehicles')).toBeOnTheScreen();
});
