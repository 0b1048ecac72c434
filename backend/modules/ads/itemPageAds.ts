import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { pictureName } from '../../pictures/pictureName';
import { isAdFree, pageAds } from './adChoices';
import { displayAd } from './displayAd';
import { nativeAd } from './nativeAd';
import { productAd } from './productAd';

const SQUARE = { width: 300, height: 250 };
const [, SHELF, WITH_INTERSTITIAL, WITH_OFFERS] = pageAds.options;

const PLACE = 'item';
const ON_THE_WAY_BACK = 'ItemDetailBackButton';

const offers = [
  {
    id: 'market',
    title: 'Farmers’ market',
    description: 'A free tote bag with your first basket',
    picture: '🍅',
    hero: '🥕',
    ctaYes: 'Get the voucher',
  },
  {
    id: 'pottery',
    title: 'Clay Street Pottery',
    description: 'Two seats for the price of one on Thursdays',
    picture: '🏺',
    ctaYes: 'Save two seats',
  },
  {
    id: 'vans',
    title: 'Capital Van Share',
    description: 'Your first hour costs nothing',
    picture: '🚚',
    ctaYes: 'Book a van',
  },
] as const;

function offer(one: (typeof offers)[number], context: RequestContext) {
  const picture = (emoji: string, width: number, height: number) =>
    pictureAddress(context.origin, pictureName(emoji, 'butter'), { width, height });
  return nativeAd(
    `offer-${one.id}`,
    {
      id: 'offer',
      data: {
        title: one.title,
        description: one.description,
        image_url: picture(one.picture, 96, 96),
        hero_image_url: 'hero' in one ? picture(one.hero, 800, 400) : undefined,
        cta_yes: one.ctaYes,
      },
      target: `${context.origin}/ads/pages/${one.id}`,
    },
    context,
  );
}

const banner = (context: RequestContext) => ({
  moduleType: 'AD_BANNER' as const,
  ads: [
    {
      adType: 'DISPLAY_3P_GOOGLE' as const,
      ad: displayAd('house-square', PLACE, context, { ...SQUARE, loadStrategy: 'VISIBILITY' }),
    },
  ],
});

const interstitial = (context: RequestContext) => ({
  moduleType: 'INTERSTITIAL' as const,
  renderLocation: ON_THE_WAY_BACK,
  ads: [
    {
      adType: 'DISPLAY_3P_GOOGLE' as const,
      ad: displayAd('house-full-screen', PLACE, context, {
        displayAdType: 'interstitial',
        renderLocation: ON_THE_WAY_BACK,
      }),
    },
  ],
});

const offerWall = (context: RequestContext) => ({
  moduleType: 'INTERSTITIAL' as const,
  renderLocation: ON_THE_WAY_BACK,
  format: 'OFFERWALL',
  title: 'Offers near you',
  subtitle: 'Before you go: three businesses of Springfield have something for you.',
  ads: offers.map((one) => ({ adType: 'NATIVE' as const, ad: offer(one, context) })),
});

/** What an item's page has from the start. The shelf's place is filled once somebody reads on. */
export function firstPageAds(context: RequestContext) {
  if (isAdFree(context)) return { ads: [], placements: [] };
  const choice = context.world.setting(pageAds);
  return {
    experimentId: 'item-page',
    ads: [
      banner(context),
      ...(choice === WITH_INTERSTITIAL ? [interstitial(context)] : []),
      ...(choice === WITH_OFFERS ? [offerWall(context)] : []),
    ],
    placements: choice === SHELF ? [{ moduleId: 'shelf', moduleType: 'AD_SHELF' }] : [],
  };
}

const SHELF_ADS = [0, 1, 2];

export function laterPageAds(askedFor: readonly (string | null | undefined)[], context: RequestContext) {
  if (isAdFree(context) || !askedFor.includes('AD_SHELF')) return [];
  return [
    {
      moduleType: 'AD_SHELF' as const,
      title: 'You may also like',
      label: 'Sponsored',
      ads: SHELF_ADS.map((index) => ({
        adType: 'PRODUCT_LISTING' as const,
        ad: productAd(index, PLACE, context),
      })),
    },
  ];
}

const BANNER = 'DISPLAY_3P_GOOGLE';

/** The places of an item's page by the kind of their ads. Neighbors' ads come by another way. */
export const adPlacements = (context: RequestContext) => ({
  experimentId: 'item-page',
  adPlacements: isAdFree(context)
    ? []
    : [
        {
          adType: BANNER,
          quantity: 1,
          adTileConfigs: [{ adSize: SQUARE, displayType: 'banner', renderLocation: 'BelowMapOnDetailPage' }],
        },
        { adType: 'LOCAL_DISPLAY', quantity: 1, adTileConfigs: [] },
      ],
});

export function adsByQuantity(
  groups: readonly { adType?: string | null; quantity?: number | null }[],
  context: RequestContext,
) {
  const isWanted = groups.some(({ adType, quantity }) => adType === BANNER && quantity);
  return { adTiles: isWanted && !isAdFree(context) ? banner(context).ads : [] };
}
