import { act, waitFor } from '@testing-library/react-native';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FilterViewProvider, useFilterView } from './FilterViewProvider';
import { useFilterNavigation } from './useFilterNavigation';

const navigate = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();

const condition = {
  __typename: 'ModularFeedSelectionListFilter' as const,
  targetName: 'condition',
  title: 'Condition',
  subTitle: 'As its seller says',
  options: ['new', 'like-new', 'used', 'broken'].map((value, index) => ({
    value,
    label: value,
    subLabel: index < 2 ? 'Never used' : null,
  })),
};
const price = {
  __typename: 'ModularFeedNumericRangeFilter' as const,
  targetName: 'price',
  lowerBound: { targetName: 'price_min', limit: '5' },
  upperBound: { targetName: 'price_max', limit: '900' },
};

function usePage() {
  return { navigation: useFilterNavigation(), feed: useProvideFeed() };
}
let page: ReturnType<typeof usePage>;
let sheet: ReturnType<typeof useFilterView>;

function Feed() {
  page = usePage();
  return null;
}
function Sheet() {
  sheet = useFilterView();
  return null;
}
const Page = () => (
  <FilterViewProvider>
    <Sheet />
    <FeedProvider>
      <Feed />
    </FeedProvider>
  </FilterViewProvider>
);

const offered = () => sheet.filters?.map(({ id }) => id);
const opened = () => navigate.mock.lastCall?.[1];

test('the filter sheet offers what its feed can be narrowed by, as high as a single filter needs it', async () => {
  server.answer(GetModularFeedDocument, { modularFeed: { filters: [condition, price] } });
  await openScreen(Page);
  await waitFor(() => expect(page.feed.filters).toHaveLength(2));
  expect(page.feed.filters[1]).toMatchObject({ lowerBound: 5, upperBound: 900 });
  expect(offered()).toBeUndefined();

  const apply = () => {};
  const { navigateToSingleFilter } = page.navigation;
  await act(() => navigateToSingleFilter('condition', apply));
  expect([offered(), sheet.viewHeight]).toEqual([['condition', 'price'], 436]);
  expect(opened()).toMatchObject({ filterId: 'condition', onFilterApply: apply, isShortCut: true });
  await act(() => navigateToSingleFilter('price'));
  expect(sheet.viewHeight).toBe(228);
  expect(opened()).toMatchObject({ filterId: 'price', isShortCut: false });
  await act(() => navigateToSingleFilter('unknown'));
  expect(sheet.viewHeight).toBe('fullHeight');
});

test('only the open "All filters" screen follows the feed', async () => {
  server.answer(GetModularFeedDocument, { modularFeed: { filters: [condition, price] } });
  await openScreen(Page);
  await waitFor(() => expect(page.feed.filters).toHaveLength(2));
  await act(() => page.navigation.navigateToAllFilters(() => {}));
  const { allFiltersScreenIsOpenRef: isOpen } = opened() as {
    allFiltersScreenIsOpenRef: { current: boolean };
  };

  const answerWith = async (filter: typeof condition | typeof price) => {
    server.answer(GetModularFeedDocument, { modularFeed: { filters: [filter] } });
    await act(() => page.feed.refetch());
    expect(page.feed.filters.map(({ id }) => id)).toEqual([filter.targetName]);
  };
  await answerWith(price);
  expect(offered()).toEqual(['condition', 'price']);
  isOpen.current = true;
  await answerWith(condition);
  expect(offered()).toEqual(['condition']);
});

test('a sheet that is opened before the feed’s first answer offers what that brings', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  server.answer(GetModularFeedDocument, () =>
    answered.then(() => ({ modularFeed: { filters: [condition, price] } })),
  );
  await openScreen(Page);
  await act(() => page.navigation.navigateToFiltersLocation(() => {}));
  expect(offered()).toEqual([]);
  answer();
  await waitFor(() => expect(offered()).toEqual(['condition', 'price']));
});
