import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { readSuggestions } from '@/domain/search/suggestions/readSuggestions';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { useGetSearchSuggestionsQuery } from '@/graphql/generated/search';
import { useTextAfterPause } from '@/kit/core/hooks/useTextAfterPause';
import { Spinner } from '@/kit/core/Spinner';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { randomUUID } from '@/platform/device/random';
import { useSearchJobs } from './useSearchJobs';

const TYPING_PAUSE = 200;
const TEST_ID = 'SearchSuggestionScreenAutocomplete';

/** Job titles that match the typed text. */
export function JobSuggestions({ q }: { q: string }) {
  const { screenName } = useScreen();
  const prefix = useTextAfterPause(q, TYPING_PAUSE);
  const { data, previousData, error } = useGetSearchSuggestionsQuery({
    variables: { prefix: prefix ?? '', vertical: 'JOBS' },
    skip: !prefix,
  });
  // The rows stay until the next ones are there: a spinner after each letter would flicker.
  const answer = data ?? previousData;
  const suggestions = error ? [] : readSuggestions(answer);
  const { trackAutocompleteSearch, trackSeeAllResults } = useSearchPerformedAnalytics(
    screenName,
    FeedContentType.Jobs,
  );
  const { open, searchFor } = useSearchJobs();

  if (!answer && !error) return <Spinner cx={{ padding: 32 }} testId={`${TEST_ID}Spinner`} />;

  function pick(suggestion: SearchSuggestion, index: number) {
    const userSearchId = randomUUID();
    const labels = suggestions.map(({ label }) => label);
    trackAutocompleteSearch(suggestion.actionPath, index, q, userSearchId, labels, FeedQuerySource.Jobs);
    open(suggestion, userSearchId);
  }

  function seeAll() {
    const userSearchId = randomUUID();
    trackSeeAllResults(q, undefined, FeedQuerySource.Jobs, userSearchId);
    searchFor(q, userSearchId);
  }

  return (
    <SearchSuggestionList
      list={{ testId: `${TEST_ID}List`, query: q, items: suggestions, onSelectionPress: pick }}
      onFooterPress={seeAll}
      feedType={FeedContentType.Jobs}
    />
  );
}
