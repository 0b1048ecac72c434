import type { ValueOf } from '../ownNames';

/** The steps of posting, as the flow itself names them. */
export const PostFlowStep = {
  Photo: 'photo',
  Details: 'details',
  Price: 'price',
  Post: 'post',
  PurchasePost: 'purchasePost',
  Review: 'review',
} as const;
export type PostFlowStep = ValueOf<typeof PostFlowStep>;
