import { ownNames, type ValueOf } from '@/analytics/ownNames';

export const ServicesPostEventTypes = {
  ServicesPostUIEvent: 'services_post_ui_event',
  ServicesPostFlowCompleted: 'services_post_flow_completed',
  ServicesRepostFlowCompleted: 'services_repost_flow_completed',
  ServicesPostFormInitiated: 'services_post_form_initiated',
} as const;

export const ServicesPostElementNames = ownNames(
  'PostAService',
  'NextButton',
  'ConfirmPurchaseButton',
  'ConfirmRepostButton',
  'JoinCertaloButton',
  'DismissCertaloButton',
  'ImportGoogleReviewsButton',
);
export type ServicesPostElementNames = ValueOf<typeof ServicesPostElementNames>;

/** Screens from which posting a service begins. */
export const ServicesPostOrigin = { ServicesHomeFeed: 'ServicesHF', MyListings: 'MyListings' } as const;
export type ServicesPostOrigin = ValueOf<typeof ServicesPostOrigin>;
