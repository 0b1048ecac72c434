import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logError } from '@/platform/debugLog';

interface Page {
  /** Where the list ended when the page was asked for: once there are other rows, it is past. */
  end: string;
  isLost: boolean;
}

interface NextPageOptions {
  load: (() => Promise<unknown>) | undefined;
  /** Where the list ends: changes with its rows. */
  end: string;
  refreshing: boolean;
  /** The rows, if there are none so far although more follow. */
  nothingYet?: unknown;
}

/**
 * The page that follows the end of a list. It is asked for once; if it gets lost, it waits until somebody scrolls back
 * to the end, refreshes the list or presses "Retry". Lists report their end anew whenever their data changes, which
 * would ask without end.
 */
export function useNextPage({ load, end, refreshing, nothingYet }: NextPageOptions) {
  const [page, setPage] = useState<Page>();
  if (refreshing && page?.isLost) setPage(undefined);
  const askedAt = useRef<string>(undefined);
  const hasScrolled = useRef(false);
  const current = page?.end === end ? page : undefined;

  async function ask() {
    if (!load || askedAt.current === end) return;
    askedAt.current = end;
    setPage({ end, isLost: false });
    let lost: Page | undefined;
    try {
      await load();
    } catch (error) {
      lost = { end, isLost: true };
      hasScrolled.current = false;
      logError(error, 'next page of a list');
    }
    if (askedAt.current === end) askedAt.current = undefined;
    setPage((latest) => (latest?.end === end ? lost : latest));
  }

  const onEndReached = () => {
    if (!current?.isLost || hasScrolled.current) void ask();
  };
  // A page may hold nothing that can be drawn. A list without rows has no end that people could reach.
  const goOn = useEffectEvent(onEndReached);
  useEffect(() => {
    if (nothingYet) goOn();
  }, [nothingYet]);

  return {
    isLoading: current !== undefined && !current.isLost,
    isLost: current?.isLost ?? false,
    retry: () => void ask(),
    onScrolled: () => {
      hasScrolled.current = true;
    },
    onEndReached,
  };
}
