import { useIntl } from 'react-intl';
import { LDAnalyticsKeywordSearch } from '@/analytics/search/LDAnalyticsKeywordSearch';
import { LDKeywordSearchElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import type { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { readSuggestions } from '@/domain/search/suggestions/readSuggestions';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { useGetSearchSuggestionsQuery } from '@/graphql/generated/search';
import { useTextAfterPause } from '@/kit/core/hooks/useTextAfterPause';
import { Spinner } from '@/kit/core/Spinner';
import { announce } from '@/platform/screen/announce';
import { suggestionMessages as messages } from './suggestions.messages';

interface LDSearchSuggestionListProps {
  query: string;
  /** The category in which the person is searching. */
  cid?: string;
  [DELIVERY_FLAGS_FILTER_NAME]?: string;
  onSelectSuggestion: (suggestion: SearchSuggestion, index: number) => void;
  onSeeAllResultsPress: () => void;
  baseTestID?: string;
}

const TYPING_PAUSE = 200;

/** Suggestions of the server to complete the typed text. */
export function LDSearchSuggestionList({
  query,
  cid,
  delivery,
  onSelectSuggestion,
  onSeeAllResultsPress,
  baseTestID = 'ld',
}: LDSearchSuggestionListProps) {
  const { formatMessage } = useIntl();
  const prefix = useTextAfterPause(query, TYPING_PAUSE);
  const { data, previousData, error } = useGetSearchSuggestionsQuery({
    variables: { prefix: prefix ?? '', deliveryParam: delivery },
    skip: prefix === undefined,
    onCompleted: (answer) =>
      announce(formatMessage(messages.count, { count: readSuggestions(answer).length })),
  });
  // The rows stay until the next ones are there: a spinner after each letter would flicker.
  const answer = data ?? previousData;

  if (!answer && !error) return <Spinner cx={{ padding: 32 }} testId={`${baseTestID}.suggestions-list`} />;

  function seeAllResults() {
    LDAnalyticsKeywordSearch.trackButtonClick({
      elementName: LDKeywordSearchElementName.SeeAllResults,
      screenName: LDSearchScreenName.Search,
      categoryId: cid,
    });
    onSeeAllResultsPress();
  }

  return (
    <SearchSuggestionList
      list={{
        testId: 'search-suggestions-list',
        query,
        items: error ? [] : readSuggestions(answer),
        onSelectionPress: onSelectSuggestion,
      }}
      onFooterPress={query.trim() ? seeAllResults : undefined}
    />
  );
}
