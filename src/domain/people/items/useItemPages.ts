import type { DocumentNode, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';

type PageQuery<Item> = TypedDocumentNode<
  { userItems: Item[] | null },
  { userId: number; page?: number | null }
>;

/** Items of a seller, page by page. Another seller's items need a list of their own. */
export function useItemPages<Item extends { id: string | null }>(document: PageQuery<Item>, userId: number) {
  const client = useApolloClient();
  const query: DocumentNode = document;
  const [items, setItems] = useState<readonly Item[]>([]);
  const [page, setPage] = useState(1);
  const [isEndReached, setIsEndReached] = useState(false);
  const [error, setError] = useState<unknown>();

  const loadMore = async () => {
    if (isEndReached) return;
    try {
      const { data } = await client.query<{ userItems: Item[] | null }>({
        query,
        variables: { userId, page },
        fetchPolicy: 'network-only',
      });
      // Repeated items: what was posted meanwhile moves items on to the next page.
      const known = new Set(items.map(({ id }) => id));
      const further = (data?.userItems ?? []).filter(({ id }) => !known.has(id));
      setItems([...items, ...further]);
      setIsEndReached(further.length === 0);
      setPage(page + 1);
      setError(undefined);
    } catch (failure) {
      setError(failure);
      throw failure;
    }
  };
  const { run, loading } = useSingleAction(loadMore);
  const loadFirstPage = useEffectEvent(() => void run());
  useEffect(() => loadFirstPage(), []);

  return { items, isEndReached, error, loading, loadMore };
}
