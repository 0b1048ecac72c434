export const CouponsRoute = {
  Coupons: 'Coupons',
  CouponsSearchSuggestion: 'CouponsSearchSuggestion',
  CouponsSearchFeed: 'CouponsSearchFeed',
} as const;

export const CouponsActionPath = {
  Coupons: 'coupons',
  CouponsSearchFeed: 'coupons/search',
} as const;
