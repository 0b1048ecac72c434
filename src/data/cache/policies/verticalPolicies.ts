import type { TypePolicies } from '@apollo/client/cache';
import { pagedField } from '../pagedField';
import { getPageCursor, getParamsKey } from './feedPolicies';

export const verticalPolicies: TypePolicies = {
  Query: {
    fields: {
      savedRentals: pagedField({
        keyArgs: false,
        getCursor: ({ input }) => input?.pageCursor,
        lists: ['rentals'],
      }),
      myLocalEventFeed: pagedField({
        keyArgs: getParamsKey,
        getCursor: ({ params }) => getPageCursor(params),
        lists: ['events'],
      }),
      communityPostDetails: pagedField({
        keyArgs: ['input', ['communityPostId']],
        getCursor: ({ input }) => input?.pageCursor,
        lists: ['replies'],
      }),
    },
  },
  // Selected with and without its id.
  RentalFloorPlan: { keyFields: false, merge: true },
};
