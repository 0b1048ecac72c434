import { useEffect, useEffectEvent } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import {
  DEFAULT_DELIVERY_METHOD_OPTION,
  DELIVERY_FLAGS_FILTER_NAME,
  DISTANCE_FILTER_NAME,
} from '@/config/searchParameters';
import { useSharedFeedFilters } from '@/domain/filters/useSharedFeedFilters';
import { type SearchParams, type SearchParamUpdates, withoutEmptyValues } from './searchParams';

/** Shared filters: anything else is about one search and would turn up in the home feed. */
const SHARED = [DELIVERY_FLAGS_FILTER_NAME, DISTANCE_FILTER_NAME];

export const isSharedSearchParam = (name: string) => SHARED.includes(name);

/** Usual delivery is shared as none: otherwise choosing an order in the results would reload Home. */
const sharedEntries = (params: SearchParamUpdates): SearchParamUpdates =>
  Object.fromEntries(
    SHARED.flatMap((name) =>
      name in params
        ? [[name, params[name] === DEFAULT_DELIVERY_METHOD_OPTION ? undefined : params[name]]]
        : [],
    ),
  );

interface SharedSearchParams {
  feedContentType: FeedContentType;
  includeSharedFilterParams: boolean;
  params?: SearchParams;
}

/** Shared parameters: what this feed takes from others of its kind, and tells them. */
export function useFeedProviderSharedSearchParams({
  feedContentType,
  includeSharedFilterParams,
  params = {},
}: SharedSearchParams) {
  const { sharedParams, saveAnySharedParams } = useSharedFeedFilters();

  function saveAnySharedParamsIfNeeded(entries: SearchParamUpdates) {
    const shared = sharedEntries(entries);
    if (!includeSharedFilterParams || Object.keys(shared).length === 0) return;
    saveAnySharedParams(feedContentType, (stored) => withoutEmptyValues({ ...stored, ...shared }));
  }

  const save = useEffectEvent(() => saveAnySharedParamsIfNeeded(params));
  const content = JSON.stringify(sharedEntries(params));
  useEffect(() => save(), [content, feedContentType, includeSharedFilterParams]);

  return {
    sharedParams: includeSharedFilterParams ? sharedParams[feedContentType] : undefined,
    saveAnySharedParamsIfNeeded,
  };
}
