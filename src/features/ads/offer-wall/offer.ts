import type { AdModule } from '@/domain/ads/modules/adModules';
import { toTrackableAd } from '@/domain/ads/native/nativeAd';
import { getTemplateInfo } from '@/domain/ads/native/templateInfo';
import { AdTileType } from '@/graphql/generated/schema';

export type Offer = Extract<
  NonNullable<NonNullable<AdModule['ads']>[number]['ad']>,
  { __typename?: 'CustomNativeAd' }
>;

/** The offers of a module, in its order. */
export const getOffers = ({ ads }: AdModule): Offer[] =>
  (ads ?? []).flatMap(({ ad }) => (ad?.__typename === 'CustomNativeAd' ? [ad] : []));

/** Event fields of an offer, whose kind counts as the screen. */
export function toOfferPayload(offer: Offer) {
  const { adNetwork, adRequestId } = getTemplateInfo(offer.metadata);
  return {
    trackableAd: { ...toTrackableAd(offer), adNetwork, adRequestId, tileType: AdTileType.NativeAd },
    screenName: getTemplateInfo(offer.templateData).heroImageUrl ? 'OfferWallHeroOffer' : 'OfferWallOffer',
    contentType: 'Ad',
  };
}
