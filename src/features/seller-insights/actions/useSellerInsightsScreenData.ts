import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { InsightsCategory } from '../InsightsCategory';
import { type InsightsData, type InsightsListing, insightFragments } from './insightFragments';

interface Source {
  sellerInsightType: InsightsCategory;
  /** Cache id of the insights; absent until they have arrived. */
  dataCacheId: string | undefined;
}

/**
 * The listings of one insight as they were when the screen opened, and which of them the seller has dealt with since.
 * Those leave the cached answer at once: whoever reads it afterwards no longer finds them.
 */
export function useSellerInsightsScreenData({ sellerInsightType, dataCacheId }: Source) {
  const { cache } = useApolloClient();
  const source = { id: dataCacheId, ...insightFragments[sellerInsightType] };
  const readInsight = () =>
    dataCacheId ? cache.readFragment<Partial<InsightsData>>(source)?.[sellerInsightType] : undefined;

  const [listings] = useState<readonly InsightsListing[]>(() => readInsight()?.listings ?? []);
  const [actedOnListingIds, setActedOn] = useState<Readonly<Record<string, true>>>({});

  function markListingAsActedOn({ listingId }: Pick<InsightsListing, 'listingId'>) {
    setActedOn((known) => ({ ...known, [listingId]: true }));
    if (!dataCacheId) return;
    cache.updateFragment<Partial<InsightsData>>(source, (data) => {
      const insight = data?.[sellerInsightType];
      const left = insight?.listings?.filter((listing) => listing.listingId !== listingId) ?? [];
      return { ...data, [sellerInsightType]: { ...insight, totalCount: left.length, listings: left } };
    });
  }

  return {
    listings,
    actedOnListingIds,
    unActedOnListingCount: listings.length - Object.keys(actedOnListingIds).length,
    markListingAsActedOn,
    /** Reads the insight as the cache holds it now. */
    readInsight,
  };
}
