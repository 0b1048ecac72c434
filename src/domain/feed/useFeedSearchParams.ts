import { useState } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import { useSearchLocation } from '@/state/useSearchLocation';
import { type SearchParams, type SearchParamUpdates, withoutEmptyValues } from './searchParams';
import { useFeedProviderSharedSearchParams } from './useFeedProviderSharedSearchParams';

interface FeedSearch {
  params: SearchParams;
  feedContentType: FeedContentType;
  includeSharedFilterParams: boolean;
}

/** All that a feed is asked with. Later sources win: shared filters, the caller, his changes since, the place. */
export function useFeedSearchParams({ params, feedContentType, includeSharedFilterParams }: FeedSearch) {
  const { sharedParams, saveAnySharedParamsIfNeeded } = useFeedProviderSharedSearchParams({
    feedContentType,
    includeSharedFilterParams,
    params,
  });
  const [location] = useSearchLocation(feedContentType);
  const content = JSON.stringify(params);
  // Changes belong to the search they were made in: a new one from the caller starts without them.
  const [changes, setChanges] = useState<{ content: string; updates: SearchParamUpdates }>();
  const updates = changes?.content === content ? changes.updates : {};

  const place = location &&
    !params.latitude && {
      lat: String(location.lat),
      lon: String(location.lon),
      zipcode: location.zipcode,
    };
  const searchParams = withoutEmptyValues({ ...sharedParams, ...params, ...updates, ...place });

  function updateSearchParams(entries: SearchParamUpdates) {
    // A link can open a search with `query`, which outranks the keyword that replaces it here.
    const next = 'q' in entries ? { query: undefined, ...entries } : entries;
    setChanges({ content, updates: { ...updates, ...next } });
    saveAnySharedParamsIfNeeded(next);
  }

  return { searchParams, updateSearchParams };
}
