import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import type { Person } from '../../people/person';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { priceOf } from '../purchases/products';
import { placesOf, promotionOf, VANTARO } from './promotions';

const THREE_DAYS = 'Seen for 3 days';

const FEATURES = [
  'Shown above other items',
  'Seen by twice as many buyers',
  THREE_DAYS,
  'Move it to another item anytime',
  'Promoted every day',
];

const SUBSCRIPTION_FEATURES = FEATURES.filter((feature) => feature !== THREE_DAYS);

/** Promotion features, the first of which are part of the offer. */
const featuresUpTo = (count: number) =>
  FEATURES.map((description, index) => ({ description, available: index < count }));

const payment = (price: string) => ({
  paymentDataAndroid: { priceToDisplay: price },
  paymentDataIos: { priceToDisplay: price },
});

const SINGLE = [
  { promoType: 'seller_ad_1d', title: '1 day', features: 2 },
  { promoType: 'seller_ad_3d', title: '3 days', decorator: 'Most popular', features: 3 },
];

/** Promoting is for private sellers here: shops do it through their portal. */
export const canPromote = (listing: Listing, caller: Person | undefined) =>
  caller?.id === listing.sellerId && caller.kind === 'private' && isForSale(listing);

export function findSingleOffers(listing: Listing, context: RequestContext): Answered<'PromotionOffer'>[] {
  if (!canPromote(listing, context.caller)) return [];
  return SINGLE.map(({ promoType, title, decorator, features }) => ({
    promoType,
    title,
    subtitleToDisplay: priceOf(promoType),
    decoratorToDisplay: decorator,
    preselected: decorator !== undefined,
    featureList: featuresUpTo(features),
    ...payment(priceOf(promoType)),
  }));
}

export function findSubscriptionOffer(
  listing: Listing,
  context: RequestContext,
): Answered<'PromotionOffer'>[] {
  if (!canPromote(listing, context.caller)) return [];
  return [
    {
      promoType: VANTARO,
      buttonTextToDisplay: 'Get Vantaro',
      decoratorToDisplay: 'Best value',
      freeTrialAvailable: false,
      featureList: SUBSCRIPTION_FEATURES.map((description) => ({ description, available: true })),
      headerSubscriptionFaster: { headerTitle: 'Sell more. Sell faster.' },
    },
  ];
}

/** The caller's own places, for any listing that could move into one. */
export function findPlaces(listing: Listing, context: RequestContext): Answered<'InventoryPromo'>[] {
  const { world, caller } = context;
  if (caller?.id !== listing.sellerId) return [];
  return placesOf(listing.sellerId, world).map((place) => {
    const holder = place.listingId ? listings(world).find(place.listingId) : undefined;
    return {
      inventoryPromoId: place.id,
      promoType: VANTARO,
      currentItemId: holder && String(holder.id),
      currentItemTitle: holder?.title,
    };
  });
}

export function describePromotion(listing: Listing, { world, caller }: RequestContext) {
  if (caller?.id !== listing.sellerId) return null;
  const { hasPlace, isPromoted, hasExpired, end, kinds } = promotionOf(listing, world);
  const until = end === undefined ? null : new Date(end).toISOString();
  return {
    isPromoted,
    isVantaro: hasPlace,
    hasActiveSubscription: hasPlace,
    hasExpiredPromos: hasExpired,
    expireDate: until,
    stackedDate: until,
    activePromos: isPromoted
      ? {
          labelName: hasPlace ? 'Vantaro' : 'Promoted',
          noEndDate: hasPlace,
          promotions: kinds.map((promoType) => ({ promoType })),
        }
      : null,
  };
}

const plan = (term: 'monthly' | 'yearly', held: ReadonlySet<string>, monthlyPrice?: string) => {
  const sku = `${VANTARO}_${term}`;
  const data = {
    priceToDisplay: priceOf(sku),
    monthlyPrice,
    altDecoratorToDisplay: term === 'yearly' ? 'Save 58%' : null,
    isFreeTrial: false,
  };
  return {
    promoType: VANTARO,
    subscriptionTerm: term,
    subtitleToDisplay: term === 'yearly' ? 'Billed once a year' : 'Billed every month',
    freeTrialAvailable: false,
    isPurchased: held.has(sku),
    confirmationInterstitial: { buttonText: 'Get Vantaro' },
    paymentDataAndroid: data,
    paymentDataIos: data,
  };
};

export function findPlans({ world, requireUser }: RequestContext): Answered<'IAPSubscription'>[] {
  const held = new Set(placesOf(requireUser().id, world).map(({ sku }) => sku));
  const monthlyPrice = (Number(priceOf(`${VANTARO}_yearly`)) / 12).toFixed(2);
  return [plan('monthly', held), plan('yearly', held, monthlyPrice)];
}
