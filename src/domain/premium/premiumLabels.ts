import {
  type PremiumPageLabelsFragment,
  useGetPremiumLandingPageLabelsQuery,
} from '@/graphql/generated/premium';
import type { PremiumLandingPagePlacementKey } from '@/graphql/generated/schema';

type Entry = NonNullable<PremiumPageLabelsFragment['labels']>[number];
export type PremiumLabel = NonNullable<Entry['value']>;

export interface PlacementLabels {
  value?: PremiumLabel;
  /** Labels for places that show one after the other. */
  valueArray: readonly PremiumLabel[];
}

/** Labels of the ways to the membership, by the place where they stand. */
export function transformPremiumLandingPageLabelsToMap(data: PremiumPageLabelsFragment | null | undefined) {
  if (!data) return undefined;
  const find = (name: string | null) => data.labels?.find(({ key }) => key === name)?.value ?? undefined;
  return new Map(
    data.placements?.flatMap(
      ({ key, value, valueArray }): [PremiumLandingPagePlacementKey, PlacementLabels][] =>
        key
          ? [[key, { value: find(value), valueArray: valueArray?.flatMap((name) => find(name) ?? []) ?? [] }]]
          : [],
    ),
  );
}

export function useGetPremiumLandingPageLabels() {
  const { data, loading, error } = useGetPremiumLandingPageLabelsQuery({
    nextFetchPolicy: 'cache-and-network',
  });
  return {
    data: transformPremiumLandingPageLabelsToMap(data?.getPremiumLandingPageLabels),
    loading,
    error,
  };
}

/** Label for a place; nothing while they load, or if it has none. */
export const useGetPremiumLandingPageLabelByKey = (key: PremiumLandingPagePlacementKey) =>
  useGetPremiumLandingPageLabels().data?.get(key);
