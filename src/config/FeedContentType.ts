/** What a feed shows. The backend reads the same texts as "QUERY_SOURCE". */
export enum FeedContentType {
  Default = 'default',
  Jobs = 'jobs',
  Services = 'services',
  LocalEvents = 'local_events',
  Rentals = 'rentals',
  LocalNews = 'local_news',
  Coupons = 'coupons',
  SimilarListing = 'similar_listing',
  Community = 'community',
}
