import type { RequestContext } from '../../context';
import { feedAds, isAdFree } from './adChoices';
import type { AdUnit } from './creatives';
import { displayAd } from './displayAd';
import { sellerShowcase, vehicleAd } from './nativeAd';
import { productAd } from './productAd';
import { shopAd } from './shopAd';
import { shops } from './shops';

/** Short pages get no ads between their tiles: whoever finds little is not also shown ads. */
const SMALLEST_PAGE = 16;
/** Ads begin below the first screen, which is for what people look for. */
const FIRST = 14;
const LAST = 18;
const SHELF_ROW = 2;

const productTile = (index: number, place: string, context: RequestContext) => ({
  __typename: 'ModularFeedTileBingAd' as const,
  tileId: `product-${index}-${place}`,
  tileType: 'AD_3P_BING' as const,
  bingAd: productAd(index, place, context),
});

function shopTile(index: number, place: string, context: RequestContext) {
  const shop = shops[index % shops.length] ?? shops[0];
  return {
    __typename: 'ModularFeedTileLocalDisplayAd' as const,
    tileId: `${shop.id}-${place}`,
    tileType: 'AD_1P_LOCAL_DISPLAY' as const,
    localDisplayAd: shopAd(shop, place, context),
  };
}

const bannerTile = (unit: AdUnit, place: string, context: RequestContext, renderLocation?: string) => ({
  __typename: 'ModularFeedTileGoogleDisplayAd' as const,
  tileId: `${unit}-${place}`,
  tileType: 'AD_3P_GOOGLE_DISPLAY' as const,
  googleDisplayAd: displayAd(unit, place, context, { renderLocation }),
});

const nativeTile = (customNativeAd: ReturnType<typeof vehicleAd>) => ({
  __typename: 'ModularFeedTileCustomNativeAd' as const,
  tileId: customNativeAd.ldAdId,
  tileType: 'AD_CUSTOM_NATIVE' as const,
  customNativeAd,
});

type AdTile = ReturnType<typeof productTile | typeof shopTile | typeof bannerTile | typeof nativeTile>;

/** The ads of a page, each with the number of the tile that it follows. */
function chooseAds(number: number, place: string, context: RequestContext): [number, AdTile][] {
  if (context.world.setting(feedAds) === 'one of each kind') {
    return [
      ...[0, 1, 2, 3].map((index): [number, AdTile] => [FIRST + index, productTile(index, place, context)]),
      [FIRST + 3, nativeTile(vehicleAd(place, context))],
      ...shops.map((_, index): [number, AdTile] => [FIRST + 4, shopTile(index, place, context)]),
      [FIRST + 4, bannerTile('house-banner', place, context)],
      [FIRST + 4, bannerTile('direct-banner', place, context)],
      [FIRST + 4, bannerTile('unsold-banner', place, context)],
      [FIRST + 4, nativeTile(sellerShowcase('seller', place, context))],
      [FIRST + 4, nativeTile(sellerShowcase('dealer', place, context))],
    ];
  }
  const wide = [
    shopTile(number, place, context),
    bannerTile('house-banner', place, context),
    nativeTile(sellerShowcase('seller', place, context)),
  ][number % 3];
  return [
    [FIRST, productTile(number, place, context)],
    ...(wide ? [[LAST, wide] satisfies [number, AdTile]] : []),
  ];
}

/** Three products of other shops in a row of Home, for developers who want to see them. */
export const feedShelf = (searchId: string, context: RequestContext) =>
  isAdFree(context) || context.world.setting(feedAds) !== 'one of each kind'
    ? undefined
    : {
        moduleId: 'shelf',
        moduleType: 'AD_SHELF',
        rank: 2,
        rowIndex: SHELF_ROW,
        searchId,
        title: 'From other shops',
        label: 'Sponsored',
        formFactor: 'ONE_ROW' as const,
        grid: { tiles: [4, 5, 6].map((index) => productTile(index, 'shelf', context)) },
      };

/** Puts ads between the tiles of a page. Its first tile names the page, so that the same page has the same ads. */
export function withAds<Tile extends { tileId: string }>(
  tiles: readonly Tile[],
  pageNumber: number,
  isSearch: boolean,
  context: RequestContext,
): (Tile | AdTile)[] {
  const choice = context.world.setting(feedAds);
  if (isAdFree(context) || choice === 'none' || !tiles.length) return [...tiles];
  // Anchored banners are for searches, and only among the first two tiles; also above few results.
  const isAnchored = choice === 'one of each kind' && isSearch && pageNumber === 0;
  const ads = [
    ...(isAnchored ? [[1, bannerTile('house-banner', 'anchored', context, 'top')] as const] : []),
    ...(tiles.length < SMALLEST_PAGE ? [] : chooseAds(pageNumber, `page${pageNumber}`, context)),
  ];
  return tiles.flatMap((tile, index) => [
    tile,
    ...ads.flatMap(([place, ad]) => (place === index + 1 ? [ad] : [])),
  ]);
}
