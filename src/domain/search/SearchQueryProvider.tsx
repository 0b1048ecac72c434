import { useFocusEffect } from '@react-navigation/native';
import {
  createContext,
  type PropsWithChildren,
  type RefObject,
  useCallback,
  useContext,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import type { SearchSuggestion } from './suggestions/SearchSuggestion';

interface SearchQuery {
  /** As typed, with blanks around it. */
  query: string;
  setQuery: (text: string) => void;
  /** Starts the search of the vertical on show. */
  submit: () => void;
  /** Answers how to take the search back. */
  setSubmit: (search: (text: string) => void) => () => void;
  /** The suggestions on screen now. */
  visibleAutocompleteSuggestionsRef: RefObject<readonly SearchSuggestion[]>;
  setVisibleAutocompleteSuggestions: (suggestions: readonly SearchSuggestion[]) => void;
  cleanVisibleAutocompleteSuggestions: () => void;
}

const SearchQueryContext = createContext<SearchQuery | null>(null);

/** Holds the text of a search field for the tabs of suggestions below it. */
export function SearchQueryProvider({
  initialQuery = '',
  children,
}: PropsWithChildren<{ initialQuery?: string }>) {
  const [query, setQuery] = useState(initialQuery);
  const search = useRef<(text: string) => void>(undefined);
  /** Submitted before the code of the tab on show had come. */
  const waiting = useRef<string>(undefined);
  const visible = useRef<readonly SearchSuggestion[]>([]);
  const [operations] = useState(() => ({
    setQuery: (text: string) => {
      waiting.current = undefined;
      setQuery(text);
    },
    setSubmit: (next: (text: string) => void) => {
      search.current = next;
      const text = waiting.current;
      waiting.current = undefined;
      if (text) next(text);
      return () => {
        if (search.current === next) search.current = undefined;
      };
    },
    setVisibleAutocompleteSuggestions: (suggestions: readonly SearchSuggestion[]) => {
      visible.current = suggestions;
    },
    cleanVisibleAutocompleteSuggestions: () => {
      visible.current = [];
    },
  }));

  function submit() {
    const text = query.trim();
    if (text && search.current) search.current(text);
    else waiting.current = text;
  }

  return (
    <SearchQueryContext value={{ ...operations, query, submit, visibleAutocompleteSuggestionsRef: visible }}>
      {children}
    </SearchQueryContext>
  );
}

export function useProvideSearchQuery(): SearchQuery {
  const searchQuery = useContext(SearchQueryContext);
  if (!searchQuery) throw new Error('useProvideSearchQuery needs a SearchQueryProvider above it');
  return searchQuery;
}

/** For the suggestions of a vertical: what the keyboard's search key does while they are on show. */
export function useSubmitSearch(search: (text: string) => void) {
  const { setSubmit } = useProvideSearchQuery();
  const start = useEffectEvent(search);
  // The effect must keep its identity, or it would run at every render.
  const offer = useCallback(() => setSubmit((text) => start(text)), [setSubmit]);
  useFocusEffect(offer);
}
