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
  RentalUnit: {
    fields: {
      // A filtered feed finds fewer homes in a building than the open page of one shows, and would take them away.
      additionalUnits: {
        keyArgs: (_, { variables }) => (variables?.input?.unitId ? 'onPage' : 'inFeed'),
      },
    },
  },
  // Floor plans are selected with and without their id: they are stored as a part of their parent.
  RentalFloorPlan: { keyFields: false, merge: true },
};
