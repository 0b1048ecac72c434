export const ServicesRoute = {
  Services: 'Services',
  ServicesSearchFeed: 'ServicesSearchFeed',
  ServiceDetail: 'ServiceDetail',
  MyServices: 'MyServices',
  ServiceReviews: 'ServiceReviews',
} as const;

export const ServicesActionPath = {
  Services: 'services',
  ServicesSearchFeed: 'services/search',
  MyServices: 'services/my-services',
} as const;

export const ServicePostingRoute = {
  ServicePostingStack: 'ServicePostingStack',
  PostServiceOverview: 'PostServiceOverview',
  PostServicePurchase: 'PostServicePurchase',
  PostServiceSuccess: 'PostServiceSuccess',
} as const;

export const ServicePostingActionPath = { ServicePosting: 'services/post' } as const;

export const ServicePostingGoogleReviewsRoute = {
  PostServiceGoogleReviewsStack: 'PostServiceGoogleReviewsStack',
  PostServiceGoogleBusinessList: 'PostServiceGoogleBusinessList',
  PostServiceGoogleAddReviews: 'PostServiceGoogleAddReviews',
  PostServiceGoogleReviewsSuccess: 'PostServiceGoogleReviewsSuccess',
} as const;
