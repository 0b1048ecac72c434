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
  /** Query as typed, with blanks around it. */
  query: string;
  setQuery: (text: string) => void;
  /** Submits the search of the vertical on show. */
  submit: () => void;
  /** Sets what a search does. Answers how to take that back. */
  setSubmit: (search: (text: string) => void) => () => void;
  /** Visible suggestions: those on screen now. */
  visibleAutocompleteSuggestionsRef: RefObject<readonly SearchSuggestion[]>;
  setVisibleAutocompleteSuggestions: (suggestions: readonly SearchSuggestion[]) => void;
  cleanVisibleAutocompleteSuggestions: () => void;
}

const SearchQueryContext = createContext<SearchQuery | null>(null);

/** Search text, held for the tabs of suggestions below the field. */
export function SearchQueryProvider({
  initialQuery = '',
  children,
}: PropsWithChildren<{ initialQuery?: string }>) {
  const [query, setQuery] = useState(initialQuery);
  const search = useRef<(text: string) => void>(undefined);
  /** Waiting search: it was submitted before the code of the tab on show had come. */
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

/** Search key: what it does while a vertical's suggestions are on show. */
export function useSubmitSearch(search: (text: string) => void) {
  const { setSubmit } = useProvideSearchQuery();
  const start = useEffectEvent(search);
  // Stable callback: the effect would run at every render without it.
  const offer = useCallback(() => setSubmit((text) => start(text)), [setSubmit]);
  useFocusEffect(offer);
}
