import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDocumentQuery } from '@/graphql/hooks';
import { useQueuedRun } from '@/kit/core/hooks/useQueuedRun';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useAppState } from '@/platform/device/appState';

interface Options<TData, TVariables> {
  /** Query variables of the first page. */
  variables: TVariables;
  /** Query variables that differ for the next page; undefined after the last one. */
  nextPage?: (data: TData) => Partial<TVariables> | undefined;
  headers?: Readonly<Record<string, string>>;
  /** Skips the query, while its variables are unknown or nobody is signed in. */
  skip?: boolean;
  /** Other variables name another thing, whose rows must not stand for these while they load. */
  isSeparate?: boolean;
  /** Pauses updates, so that rows keep their places while people choose among them. */
  isPaused?: boolean;
  /** Called when another order or filter couldn't be loaded, after the error was shown: the old rows stay. */
  onChangeFailed?: () => void;
}

const ignoreFailure = () => undefined;

const isNone = (data: unknown) =>
  typeof data === 'object' && data !== null && Object.values(data).every((record) => record === null);

const reload = {
  // Deduplication could answer with a request that was sent before the change that made us ask.
  queryDeduplication: false,
  httpOptions: { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true },
};

/**
 * What others change too: a list, such as the inbox or followers, or a single record, such as an offer. What the cache
 * holds is there at once; the server is asked again on every focus. A failure takes nothing away that is shown.
 */
export function useSharedList<TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  {
    variables,
    nextPage,
    headers,
    skip = false,
    isSeparate = false,
    isPaused = false,
    onChangeFailed,
  }: Options<TData, TVariables>,
) {
  const client = useApolloClient();
  const query: DocumentNode = document;
  const answer = useDocumentQuery<TData, TVariables>(document, {
    variables,
    skip,
    fetchPolicy: 'cache-only',
  });
  const question = JSON.stringify(variables);
  /** The last question that the server has answered here. */
  const [answered, setAnswered] = useState<string>();
  // Previous rows stay in sight until a newly sorted or filtered list has loaded.
  const known = answer.data ?? (isSeparate && answered !== question ? undefined : answer.previousData);
  // A record that didn't exist may have been made since: it is missing only once the server says so again.
  const data = isNone(known) && answered !== question ? undefined : known;
  const [error, setError] = useState<unknown>();
  /** What is asked for now: a late answer to another question changes nothing here. */
  const asked = useRef<string>(undefined);
  const beginnings = useRef(0);
  /** Pages loaded so far. A refresh loads all of them again, or people would lose their place. */
  const pageCount = useRef(1);

  async function askForPage(cursor: Partial<TVariables> = {}, options = {}) {
    const request = { query, variables: { ...variables, ...cursor } };
    const context = { ...options, headers };
    const { data: page } = await client.query<TData>({ ...request, fetchPolicy: 'no-cache', context });
    return { ...request, data: page };
  }

  async function askForPages(count: number) {
    const pages = [await askForPage({}, reload)];
    while (pages.length < count) {
      const last = pages.at(-1)?.data;
      const cursor = last && nextPage?.(last);
      if (!cursor) break;
      pages.push(await askForPage(cursor, reload));
    }
    return pages;
  }

  /** An answer that was under way while somebody deleted a row would bring that back: then it's asked for once more. */
  async function askForLatestPages() {
    const readCache = () => client.readQuery({ query, variables });
    const before = readCache();
    const pages = await askForPages(pageCount.current);
    return before && readCache() !== before ? askForPages(pageCount.current) : pages;
  }

  const load = useQueuedRun(async () => {
    if (skip) return;
    try {
      const pages = await askForLatestPages();
      client.cache.batch({ update: (cache) => pages.forEach((page) => void cache.writeQuery(page)) });
      if (asked.current !== question) return;
      setError(undefined);
      setAnswered(question);
    } catch (failure) {
      if (asked.current === question) setError(failure);
      throw failure;
    } finally {
      beginnings.current += 1;
    }
  }, question);
  const navigation = useNavigation();
  // Whoever looks at something else by now finds the rows as they were, and they are asked for anew on the way back.
  const tell = (failure: unknown) => {
    if (navigation.isFocused()) LDCommonNavs.presentError({ error: failure });
  };

  const running = useRef<Promise<void>>(undefined);
  const isFocused = useIsFocused();
  const isWatched = useAppState() === 'active' && isFocused && !isPaused;
  const ask = useEffectEvent(() => {
    const isChanged = asked.current !== question;
    if (skip || !(isWatched || isChanged)) return;
    if (isChanged) {
      pageCount.current = 1;
      running.current = undefined;
      setError(undefined);
    }
    const before = asked.current;
    asked.current = question;
    load().catch((failure) => {
      if (!isChanged || !before || !data || asked.current !== question) return;
      tell(failure);
      if (!onChangeFailed) return;
      // The caller returns to the old variables, which must not count as another change.
      asked.current = before;
      onChangeFailed();
    });
  });
  useEffect(() => ask(), [skip, question, isWatched]);

  const { run: refresh, loading: isRefreshing } = useSingleAction(() => {
    // Pulling down to refresh happens at the top of the list: one page is enough.
    pageCount.current = 1;
    // Errors of an empty list are shown in its place, not in a dialog.
    return load().catch(data ? tell : ignoreFailure);
  });

  async function append(): Promise<void> {
    const list = client.readQuery<TData>({ query, variables });
    // The cache was emptied, as by a log-out, and what is shown could not be loaded anew.
    if (!list && error) return load();
    const cursor = list && nextPage?.(list);
    if (!cursor) return;
    const beginning = beginnings.current;
    const page = await askForPage(cursor);
    // Reloaded meanwhile, the list may end elsewhere: entries between the two would be missing.
    if (beginning !== beginnings.current) return append();
    if (!page.data) throw new Error('A page of a list was answered without content');
    client.cache.writeQuery(page);
    if (client.readQuery({ query, variables }) === list) {
      throw new Error('A page has changed nothing: has the list a `pagedField` among the cache policies?');
    }
    pageCount.current += 1;
  }

  /** Appends the next page, if there is one. Rejects if it gets lost, which lists show where they end. */
  function loadMore() {
    if (running.current) return running.current;
    const page = append().finally(() => {
      if (running.current === page) running.current = undefined;
    });
    running.current = page;
    return page;
  }

  return {
    data,
    /** Error of the first load, while there is no list to show. */
    error: data ? undefined : error,
    /** Loads the list again, after a change of one's own for instance. Never rejects, and never changes. */
    refetch: useStableCallback(() => load().catch(ignoreFailure)),
    /** Reloads the list for people who pull it down: they see that it loads, and why it fails. Never changes. */
    refresh: useStableCallback(refresh),
    isRefreshing,
    hasNextPage: Boolean(answer.data ? nextPage?.(answer.data) : data && error),
    loadMore,
  };
}
