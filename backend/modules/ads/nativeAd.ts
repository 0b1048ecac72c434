import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { pictureName } from '../../pictures/pictureName';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { plainPrice } from '../listings/price';
import { type AdReport, reportAddress, trackedAd } from './adReport';

const PICTURE = { width: 480, height: 480 };

const reports: readonly [AdReport, 'IMPRESSION' | 'VIEWABLE_IMPRESSION' | 'ITEM_CLICK' | 'CLICK_RETURN'][] = [
  ['impression', 'IMPRESSION'],
  ['viewable', 'VIEWABLE_IMPRESSION'],
  ['click', 'ITEM_CLICK'],
  ['return', 'CLICK_RETURN'],
];

interface Template {
  id: string;
  /** What the template shows, under the names that the app knows. */
  data: Readonly<Record<string, string | undefined>>;
  target: string;
}

/** An ad that the app draws from a template. */
export function nativeAd(ldAdId: string, { id, data, target }: Template, context: RequestContext) {
  return {
    __typename: 'CustomNativeAd' as const,
    ...trackedAd(ldAdId, 'lindora', context),
    adTileType: 'CUSTOM_NATIVE_TILE_AD' as const,
    adSettings: { repeatClickRefractoryPeriodMillis: 1000 },
    templateId: id,
    clickThroughUrl: target,
    eventUrls: reports.map(([report, eventType]) => ({
      eventType,
      urls: [reportAddress(report, ldAdId, context)],
    })),
    metadata: [
      { key: 'ad_network', value: 'lindora' },
      { key: 'ad_request_id', value: `request-${ldAdId}` },
    ],
    templateData: Object.entries(data).flatMap(([key, value]) => (value ? [{ key, value }] : [])),
  };
}

export const vehicleAd = (place: string, context: RequestContext) =>
  nativeAd(
    `car-${place}`,
    {
      id: 'vla-1.0.0',
      data: {
        image: JSON.stringify({ url: pictureAddress(context.origin, pictureName('🚙', 'stone'), PICTURE) }),
        title: '2021 compact SUV',
        price: '$18,400',
        seller_name: 'Sangamon Motors',
        mileage: '31K mi',
        condition: 'Certified',
        disclaimer_text: 'Plus tax and title',
      },
      target: `${context.origin}/ads/pages/cars`,
    },
    context,
  );

/** A seller with as many of their listings as the template has room for: six things, or two cars. */
export function sellerShowcase(account: 'seller' | 'dealer', place: string, context: RequestContext) {
  const { origin, world } = context;
  const seller = world.people.named(account);
  const isDealer = account === 'dealer';
  const shown = listings(world)
    .all()
    .filter((listing) => listing.sellerId === seller.id && isForSale(listing))
    .slice(0, isDealer ? 2 : 6);
  return nativeAd(
    `showcase-${account}-${place}`,
    {
      id: isDealer ? 'ld_pla-1.1.0' : 'ld_pla-1.0.0',
      data: {
        title: isDealer ? 'On the lot today' : 'From a seller near you',
        ad_label: 'Sponsored',
        advertiser_name: seller.name,
        advertiser_logo: seller.picture
          ? JSON.stringify({ url: pictureAddress(origin, seller.picture, { width: 96, height: 96 }) })
          : undefined,
        ld_user_rating_score: String(seller.rating.average),
        ld_user_rating_count: String(seller.rating.count),
        user_rating_score: String(seller.rating.average),
        user_rating_variant: 'lindora',
        business_signifier: isDealer ? 'Local business' : undefined,
        listing_tiles: JSON.stringify(shown.map((listing) => listingTile(listing, origin))),
        ld_flag: 'OnLindoraFlag',
      },
      target: `${origin}/p/${seller.id}`,
    },
    context,
  );
}

const listingTile = ({ listingId, title, price, pictures, vehicle }: Listing, origin: string) => ({
  listing_id: listingId,
  listing_title: title,
  listing_price: plainPrice(price),
  listing_vehicle_miles: vehicle && String(vehicle.miles),
  image_url: pictureAddress(origin, pictures[0] ?? '', PICTURE),
  image_width: String(PICTURE.width),
  image_height: String(PICTURE.height),
});
