import { useRef } from 'react';

interface Paging {
  loadMore: () => void;
  /** Failed page: it waits until somebody asks for it or scrolls on. */
  hasPageFailed: boolean;
}

/** End of the list: asks for the next page when it is near. */
export function useEndOfList({ loadMore, hasPageFailed }: Paging) {
  const hasScrolled = useRef(false);
  return {
    onScrolled: () => {
      hasScrolled.current = true;
    },
    onEndReached: () => {
      // Failed pages aren't loaded again by themselves: the list only noticed that it still ends here.
      if (hasPageFailed && !hasScrolled.current) return;
      hasScrolled.current = false;
      loadMore();
    },
  };
}
