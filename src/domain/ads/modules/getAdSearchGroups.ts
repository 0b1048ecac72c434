import type { GetAdPlacementsQuery } from '@/graphql/generated/listing-ad-tiles';
import type { AdSearchGroupInput } from '@/graphql/generated/schema';

export type AdPlacement = NonNullable<
  NonNullable<GetAdPlacementsQuery['adPlacements']>['adPlacements']
>[number];

/** Asks for the ads that fill these places. */
export const getAdSearchGroups = (placements: readonly AdPlacement[]): AdSearchGroupInput[] =>
  placements.map(({ quantity, adType, adTileConfigs }) => ({
    quantity,
    adType,
    adTileConfigs: (adTileConfigs ?? []).flatMap((config) => {
      if (!config) return [];
      const { adSize, displayType, renderLocation } = config;
      const { width, height, additionalSizes } = adSize ?? {};
      return [{ adSize: adSize && { width, height, additionalSizes }, displayType, renderLocation }];
    }),
  }));
