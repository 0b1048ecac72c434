import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useShouldShowErrorState } from '@/data/errors/useShouldShowErrorState';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { subscribeToSellingEventEmitter } from '@/domain/selling/sellingEvents';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useGetPromotionCategoriesQuery } from '@/graphql/generated/promotions';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useMyListingsEdit } from '../edit/MyListingsEditProvider';
import { MyListingsFilters } from './filterNames';
import { type MyListing, MyListingsDataContext } from './MyListingsDataContext';
import { useListingPages } from './useListingPages';
import { getHasFiltersApplied, isArchivedStatus, useMyListingsFilters } from './useMyListingsFilters';

const NO_LISTINGS: readonly MyListing[] = [];

export function MyListingsDataProvider({ children }: PropsWithChildren) {
  const { filters, searchParams, ...choice } = useMyListingsFilters();
  const { isEditing, endEditMode } = useMyListingsEdit();
  const [queryFilter, setQuery] = useState('');
  const params = [...searchParams, { key: MyListingsFilters.Query, value: queryFilter }];
  const pages = useListingPages(params, isEditing);
  const promotion = usePromotionCategories();

  const held = pages.data?.listings ?? NO_LISTINGS;
  const { showErrorState } = useShouldShowErrorState({ data: held, error: pages.error });

  // Ticks are forgotten when the list changes: the seller no longer sees them.
  const setQueryFilter = useStableCallback((text: string) => {
    endEditMode();
    setQuery(text);
  });
  const onApply = useStableCallback((selection: SearchParamUpdates) => {
    endEditMode();
    choice.onApply(selection);
  });
  const onReset = useStableCallback(() => {
    setQueryFilter('');
    choice.onReset();
  });

  const showNewListing = useEffectEvent(() => {
    onReset();
    // Refreshing waits for the next turn: until then it would ask for the old filters.
    setTimeout(pages.refresh);
  });
  useEffect(
    () => subscribeToSellingEventEmitter(({ newListingPosted }) => newListingPosted && showNewListing()),
    [],
  );

  return (
    <MyListingsDataContext
      value={{
        listings: held,
        loading: !pages.error && (!pages.data || promotion.loading),
        refreshing: pages.isRefreshing,
        error: showErrorState ? pages.error : undefined,
        hasNextPage: pages.hasNextPage,
        hasPromotedListings: pages.data?.hasPromotedListings ?? false,
        hasCachedData: Boolean(pages.data),
        question: JSON.stringify(params),
        filters,
        isArchived: isArchivedStatus(filters),
        hasFiltersApplied: getHasFiltersApplied(params),
        queryFilter,
        promotionCategoriesForBusinessAccounts: promotion.categories,
        onEndReached: pages.loadMore,
        onRefresh: pages.refresh,
        onApply,
        onReset,
        setQueryFilter,
        clearQueryFilter: useStableCallback(() => setQueryFilter('')),
      }}
    >
      {children}
    </MyListingsDataContext>
  );
}

function usePromotionCategories() {
  const businessAccountId = useCurrentUser().user?.profile?.businessAccountId;
  const { data, loading } = useGetPromotionCategoriesQuery({
    variables: { input: { businessAccountId: businessAccountId ?? '' } },
    skip: !businessAccountId,
  });
  const categories = data?.promotionCategoriesForBusinessAccount?.categories;
  return { loading, categories: categories?.flatMap(({ categoryId }) => categoryId ?? []) };
}
