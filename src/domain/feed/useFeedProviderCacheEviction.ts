import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

const mounted = new Map<string, number>();

/** Cache eviction: a feed's pages go once no screen shows them. The prefix is its field in the cache. */
export function useFeedProviderCacheEviction(cacheKeyPrefix?: string) {
  const { cache } = useApolloClient();
  useEffect(() => {
    if (!cacheKeyPrefix) return;
    mounted.set(cacheKeyPrefix, (mounted.get(cacheKeyPrefix) ?? 0) + 1);
    return () => {
      const left = (mounted.get(cacheKeyPrefix) ?? 0) - 1;
      mounted.set(cacheKeyPrefix, left);
      if (left > 0) return;
      cache.evict({ id: 'ROOT_QUERY', fieldName: cacheKeyPrefix });
      cache.gc();
    };
  }, [cache, cacheKeyPrefix]);
}
