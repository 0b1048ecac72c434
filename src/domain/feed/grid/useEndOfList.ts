import { useRef } from 'react';

interface Paging {
  loadMore: () => void;
  /** The next page has failed: it waits until somebody asks for it or scrolls on. */
  hasPageFailed: boolean;
}

/** Asks for the next page when a list nears its end. */
export function useEndOfList({ loadMore, hasPageFailed }: Paging) {
  const hasScrolled = useRef(false);
  return {
    onScrolled: () => {
      hasScrolled.current = true;
    },
    onEndReached: () => {
      // Nobody has asked for the failed page again: the list only noticed that it still ends here.
      if (hasPageFailed && !hasScrolled.current) return;
      hasScrolled.current = false;
      loadMore();
    },
  };
}
