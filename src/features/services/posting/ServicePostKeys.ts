import type { ValueOf } from '@/analytics/ownNames';

/** Names of the service form's fields. */
export const ServicePostKeys = {
  ProfilePhoto: 'profilePhoto',
  ServicePhotoId: 'servicePhotoId',
  BusinessName: 'businessName',
  Introduction: 'introduction',
  YearFounded: 'yearFounded',
  CategoryId: 'categoryId',
  Location: 'location',
  Pricing: 'pricing',
  QuoteMinCents: 'quoteMinCents',
  QuoteMaxCents: 'quoteMaxCents',
  QuoteRate: 'quoteRate',
  NumReviews: 'numReviews',
  Rating: 'rating',
  Reviews: 'reviews',
  ReviewsSource: 'reviewsSource',
} as const;

export const ServicePricing = { Fixed: 'startingPrice', Range: 'range' } as const;
export type ServicePricing = ValueOf<typeof ServicePricing>;

/** The order in which the keyboard goes through the text fields. */
export const servicePostingFieldOrder = [
  ServicePostKeys.BusinessName,
  ServicePostKeys.Introduction,
  ServicePostKeys.YearFounded,
  ServicePostKeys.Location,
  ServicePostKeys.QuoteMinCents,
  ServicePostKeys.QuoteMaxCents,
] as const;

export const PostServicePurchaseScreenVariant = { Post: 'POST', Repost: 'REPOST' } as const;
export type PostServicePurchaseScreenVariant = ValueOf<typeof PostServicePurchaseScreenVariant>;

export const PostServiceSuccessScreenVariant = { Post: 'POST', Update: 'UPDATE', Repost: 'REPOST' } as const;
export type PostServiceSuccessScreenVariant = ValueOf<typeof PostServiceSuccessScreenVariant>;
