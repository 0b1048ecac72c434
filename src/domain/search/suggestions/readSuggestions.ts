import type { GetSearchSuggestionsQuery } from '@/graphql/generated/search';
import type { SearchSuggestion } from './SearchSuggestion';

/** Suggestions from the server, without those that lead nowhere. */
export const readSuggestions = (answer: GetSearchSuggestionsQuery | undefined): SearchSuggestion[] =>
  (answer?.suggestions?.suggestions ?? []).flatMap(({ type, label, subLabel, preposition, actionPath }) =>
    label && actionPath
      ? {
          type: type ?? '',
          label,
          subLabel: subLabel ?? undefined,
          preposition: preposition ?? undefined,
          actionPath,
        }
      : [],
  );
