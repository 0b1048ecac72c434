import { useExperiment } from '@/config/experiments/useExperiment';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { useGetServicesAutocompleteSuggestionsQuery } from '@/graphql/generated/services';
import { useTextAfterPause } from '@/kit/core/hooks/useTextAfterPause';
import { useSearchLocation } from '@/state/useSearchLocation';

const TYPING_PAUSE = 300;
const SHORTEST = 3;

/** What the server would complete the typed text to, once somebody stops typing. */
export function useServicesAutocomplete(typed: string) {
  const isEnabled = useExperiment('gext-services-autocomplete').get('enabled');
  const [searchLocation] = useSearchLocation();
  const prefix = useTextAfterPause(typed, TYPING_PAUSE) ?? '';
  const isLongEnough = typed.length >= SHORTEST;
  const { data, previousData, loading } = useGetServicesAutocompleteSuggestionsQuery({
    variables: {
      input: {
        params: [
          { key: 'prefix', value: prefix },
          { key: 'zipcode', value: searchLocation?.zipcode },
        ],
      },
    },
    skip: !isEnabled || !isLongEnough || prefix.length < SHORTEST,
  });
  const answer = isLongEnough ? (data ?? previousData) : undefined;
  const suggestions = (answer?.servicesAutocompleteSuggestions?.suggestions ?? []).flatMap(
    ({ type, label, subLabel, preposition, actionPath }): SearchSuggestion[] =>
      label
        ? [
            {
              type: type ?? '',
              label,
              subLabel: subLabel ?? undefined,
              preposition: preposition ?? undefined,
              actionPath: actionPath ?? '',
            },
          ]
        : [],
  );
  return { suggestions, isLoading: loading };
}
