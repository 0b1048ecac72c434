export type Sku =
  | 'premium_monthly'
  | 'seller_ad_1d'
  | 'seller_ad_3d'
  | 'subscription_vantaro_monthly'
  | 'subscription_vantaro_yearly'
  | 'listing_post_single'
  | 'listing_posts_5_monthly'
  | 'listing_posts_20_monthly'
  | 'job_post';

/** Something that the platform's store sells for us. */
export interface Product {
  sku: Sku;
  /** As the store's own sheet names it. */
  title: string;
  /** Dollars. */
  price: number;
  /** What offers without a `sku` name it by. */
  promoType?: string;
  subscriptionTerm?: string;
  /** What some people pay instead, by the store's name for it. The server decides who gets it. */
  offers?: Readonly<Record<string, string>>;
}

export const PREMIUM = 'premium_monthly';

/** A month of the membership at half price. */
export const REDUCED_PRICE = '3.99';
export const PREMIUM_OFFERS = { reduced: 'premium_half_price', trial: 'premium_free_week' } as const;

export const PRODUCTS: readonly Product[] = [
  {
    sku: PREMIUM,
    title: 'Lindora Premium, monthly',
    price: 7.99,
    promoType: 'premium',
    offers: {
      [PREMIUM_OFFERS.reduced]: `$${REDUCED_PRICE} a month for 3 months, then $7.99`,
      [PREMIUM_OFFERS.trial]: 'Free for 7 days, then $7.99 a month',
    },
  },
  { sku: 'seller_ad_1d', title: 'Promote an item for 1 day', price: 3.99, promoType: 'seller_ad_1d' },
  { sku: 'seller_ad_3d', title: 'Promote an item for 3 days', price: 7.99, promoType: 'seller_ad_3d' },
  {
    sku: 'subscription_vantaro_monthly',
    title: 'Vantaro, monthly',
    price: 19.99,
    promoType: 'subscription_vantaro',
    subscriptionTerm: 'monthly',
  },
  {
    sku: 'subscription_vantaro_yearly',
    title: 'Vantaro, yearly',
    price: 99.99,
    promoType: 'subscription_vantaro',
    subscriptionTerm: 'yearly',
  },
  { sku: 'listing_post_single', title: 'Post 1 item', price: 4.99 },
  { sku: 'listing_posts_5_monthly', title: '5 posts a month', price: 14.99 },
  { sku: 'listing_posts_20_monthly', title: '20 posts a month', price: 39.99 },
  { sku: 'job_post', title: 'Post 1 job', price: 25 },
];

export const isSubscription = (sku: string): boolean => /_(monthly|yearly)$/.test(sku);

/** "7.99". */
export const priceOf = (sku: string): string =>
  PRODUCTS.find((product) => product.sku === sku)?.price.toFixed(2) ?? '';
