import type { BingAdTileFragment, FlatBingAdFragment } from '@/graphql/generated/ad-tiles';
import { AdTileType, ModularFeedTileType } from '@/graphql/generated/schema';

export type ProductAdTile = Pick<BingAdTileFragment, 'tileId' | 'tileType' | 'bingAd'>;
export type ProductAd = NonNullable<ProductAdTile['bingAd']>;

/** A colour for each network, by which developers tell ads apart. */
export const adNetworkColors: Readonly<Record<string, string>> = {
  amazon: 'green',
  bing: 'blue',
  criteo: 'orange',
};
export const defaultAdNetworkColor = 'red';

export const getAdNetworkColor = (adNetwork: string | null | undefined) =>
  (adNetwork && Object.hasOwn(adNetworkColors, adNetwork) && adNetworkColors[adNetwork]) ||
  defaultAdNetworkColor;

/** The badges that a product may have, by their text. */
export const LDPLAConfig: ReadonlyMap<string, { text: string; color: string }> = new Map([
  ['Deal', { text: 'Deal', color: '#D01177' }],
]);

/** A template field of a product ad; of several with one name the first counts. */
export const readTemplateField = ({ templateFields }: Pick<ProductAd, 'templateFields'>, name: string) =>
  templateFields?.find(({ key }) => key === name)?.value || undefined;

/** Product ads come in a flat form outside of feeds. */
export const convertToModularFeedTile = ({
  imageUrl,
  imageWidth,
  imageHeight,
  __typename,
  ...ad
}: FlatBingAdFragment): ProductAdTile => ({
  tileId: '',
  tileType: ModularFeedTileType.Ad_3PBing,
  bingAd: {
    ...ad,
    adTileType: AdTileType.BingTileAd,
    image: { url: imageUrl ?? '', width: imageWidth, height: imageHeight },
    lowPrice: Number(ad.lowPrice) ? String(ad.lowPrice) : null,
  },
});
