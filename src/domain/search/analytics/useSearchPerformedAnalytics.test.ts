import { renderHook } from '@testing-library/react-native';
import { FeedContentType } from '@/config/FeedContentType';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { useSearchPerformedAnalytics } from './useSearchPerformedAnalytics';

const { trackAutocompleteSearch, trackExternalActionPathSearch, trackRecentSearch, trackSimilarItemsSearch } =
  renderHook(() => useSearchPerformedAnalytics('Search', FeedContentType.Default)).result.current;

const isForMarketing = () => recordedCalls('marketing').length > 0;

const sent = () =>
  recordedCalls('firebaseAnalytics')
    .map(({ details }) => details as { name: string; params: object })
    .flatMap(({ name, params }) => (name === 'search_performed' ? [params] : []));

beforeEach(clearRecordedCalls);

test('what was picked goes before what was typed', () => {
  const suggestions = ['a'.repeat(60), 'b'.repeat(60)];
  trackAutocompleteSearch('search?q=desk+lamp&cid=5.12.3&QUERY_SOURCE=x', 2, 'des', 'id-1', suggestions, 'y');
  expect(sent()).toEqual([
    expect.objectContaining({
      type: 'auto_complete',
      query: 'desk lamp',
      origin_search_term: 'des',
      category_id: '5.12.3',
      category_id_L1: '5',
      category_id_L2: '12',
      query_source: 'x',
      index: 2,
      search_suggestions: suggestions.join().slice(0, 99),
    }),
  ]);
  expect(isForMarketing()).toBe(true);
});

test('a search for jobs is told as one, whatever its path says', () => {
  const pick = { index: 0, userSearchId: 'id-1', totalRecentSearchSuggestions: 3 };
  trackRecentSearch({ ...pick, actionPath: 'jobsfeed?QUERY_SOURCE=recent_search' });
  expect(sent()).toMatchObject([{ type: 'recent_search', query_source: 'jobs' }]);
  expect(isForMarketing()).toBe(true);
});

test('marketing hears of no search without content, and nobody of one without a path', () => {
  trackExternalActionPathSearch('');
  expect(sent()).toEqual([]);
  trackSimilarItemsSearch('listing-1', undefined, 'id-1');
  expect(sent()).toMatchObject([{ listing_id: 'listing-1' }]);
  expect(isForMarketing()).toBe(false);
});
