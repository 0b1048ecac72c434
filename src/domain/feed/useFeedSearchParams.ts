import { useState } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useSearchLocation } from '@/state/useSearchLocation';
import { placeParams, type SearchParams, type SearchParamUpdates, withoutEmptyValues } from './searchParams';
import { isSharedSearchParam, useFeedProviderSharedSearchParams } from './useFeedProviderSharedSearchParams';

interface FeedSearch {
  params: SearchParams;
  /** The search id tells a search from the same one started again. */
  searchId?: string;
  feedContentType: FeedContentType;
  includeSharedFilterParams: boolean;
}

/**
 * All that a feed is asked with. Later sources win: shared filters, the caller, changes since, the place, and what the
 * place demands.
 */
export function useFeedSearchParams({
  params,
  searchId,
  feedContentType,
  includeSharedFilterParams,
}: FeedSearch) {
  const { sharedParams, saveAnySharedParamsIfNeeded } = useFeedProviderSharedSearchParams({
    feedContentType,
    includeSharedFilterParams,
    params,
  });
  const [location] = useSearchLocation(feedContentType);
  // Changed parameters belong to the search in which they were made: the next one starts without them.
  const search = JSON.stringify([params, searchId]);
  const [changes, setChanges] = useState<{ search: string; updates: SearchParamUpdates }>();
  const updates = changes?.search === search ? changes.updates : undefined;

  const isElsewhere = Boolean(params.latitude);
  const place = isElsewhere ? {} : placeParams(location);
  const [enforced, enforceSearchParams] = useState<SearchParamUpdates>();
  const chosen: SearchParamUpdates = { ...sharedParams, ...params, ...updates };
  const searchParams = withoutEmptyValues({ ...chosen, ...place, ...enforced });

  const updateSearchParams = useStableCallback((entries: SearchParamUpdates) => {
    // Keyword: a link can open a search with `query`, which outranks the `q` that replaces it here.
    const next = 'q' in entries ? { query: undefined, ...entries } : entries;
    saveAnySharedParamsIfNeeded(next);
    // Shared filters aren't held here too: they would no longer follow the other feeds.
    const own = Object.entries(next).filter(
      ([name]) => !includeSharedFilterParams || !isSharedSearchParam(name) || name in params,
    );
    setChanges({ search, updates: { ...updates, ...Object.fromEntries(own) } });
  });

  return {
    searchParams,
    /** The delivery that the person has chosen, whatever the place demands. */
    chosenDelivery: chosen[DELIVERY_FLAGS_FILTER_NAME],
    updateSearchParams,
    enforceSearchParams,
  };
}
