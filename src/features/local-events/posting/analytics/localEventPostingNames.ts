import type { ValueOf } from '@/analytics/ownNames';

export const LocalEventPostingAnalyticsElementName = {
  AddPhoto: 'add_photo',
  EditPhoto: 'edit_photo',
  RemovePhoto: 'remove_photo',
  AddLocation: 'add_location',
  UpdateLocation: 'update_location',
  AddCategory: 'add_category',
  Add: 'add',
  Update: 'update',
  Next: 'next',
  PostMyEvent: 'post_my_event',
  TitleAndDescription: 'title_and_description',
  DateAndTime: 'date_and_time',
  Location: 'location',
  InvalidLocation: 'invalid_location',
  Category: 'category',
  PriceFree: 'price_free',
  PricePaid: 'price_paid',
  EventPostSuccess: 'event_post_success',
  EventPostFailure: 'event_post_failure',
  Share: 'share',
  ManageListings: 'manage_listings',
  ViewDetails: 'view_details',
} as const;
export type LocalEventPostingAnalyticsElementName = ValueOf<typeof LocalEventPostingAnalyticsElementName>;
