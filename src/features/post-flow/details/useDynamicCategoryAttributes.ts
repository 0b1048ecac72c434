import { useEffect, useEffectEvent } from 'react';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import {
  type GetCategoryAttributesQuery,
  useGetCategoryAttributesQuery,
} from '@/graphql/generated/post-flow';
import { SelectionMode } from '@/graphql/generated/schema';

type Answer = NonNullable<GetCategoryAttributesQuery['getCategoryAttributes']>;
export type CategoryAttribute = NonNullable<Answer['attributes']>[number];

/** The attributes of the draft's category that a seller can fill in, the most telling first. Vehicles have rows of their own. */
export function useDynamicCategoryAttributes() {
  const { draft, updateDraft } = useListingDraft();
  const { categoryId = '' } = draft;
  const { data, loading, error, refetch } = useGetCategoryAttributesQuery({
    variables: { categoryId },
    skip: !categoryId || isCarsAndTrucks(categoryId),
    notifyOnNetworkStatusChange: true,
  });
  const attributes = (data?.getCategoryAttributes?.attributes ?? [])
    .filter(({ selectionMode, priority }) => selectionMode === SelectionMode.SimpleList && priority)
    .sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0));

  // Each row has a place in the draft, also while it is empty: an emptied one is sent as such.
  const addMissing = useEffectEvent(() => {
    const empty = Object.fromEntries(attributes.map(({ attributeName }) => [attributeName, []]));
    updateDraft({ dynamicAttributes: { ...empty, ...draft.dynamicAttributes } });
  });
  const missing = attributes.filter(
    ({ attributeName }) => !(attributeName in draft.dynamicAttributes),
  ).length;
  useEffect(() => {
    if (missing) addMissing();
  }, [missing]);

  return {
    attributes,
    isLoadingAttributes: loading,
    attributeLoadDidFailError: error,
    retryLoadingCategoryAttributes: () => void refetch().catch(() => undefined),
  };
}
