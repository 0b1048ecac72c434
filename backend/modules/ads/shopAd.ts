import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { reportAddress, trackedAd } from './adReport';
import type { Shop } from './shops';

const PICTURE = { width: 800, height: 450 };

/** The wide ad of a business of the town. */
export function shopAd(shop: Shop, place: string, context: RequestContext) {
  const ldAdId = `${shop.id}-${place}`;
  return {
    __typename: 'LocalDisplayAd' as const,
    ...trackedAd(ldAdId, 'lindora', context),
    adTileType: 'LOCAL_DISPLAY_AD' as const,
    advertiserId: shop.id,
    businessName: shop.name,
    headline: shop.headline,
    image: { url: pictureAddress(context.origin, shop.picture, PICTURE), ...PICTURE },
    callToAction: shop.label,
    callToActionType: shop.type,
    contentUrl: shop.target ?? `${context.origin}/ads/pages/${shop.id}`,
    impressionFeedbackUrl: reportAddress('impression', ldAdId, context),
  };
}
