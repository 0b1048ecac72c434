import type { ApolloCache } from '@apollo/client';
import {
  CAR_BUYER_PROFILE,
  useSaveAndSendCarBuyerProfileMutation,
  useSaveCarBuyerProfileMutation,
} from '@/graphql/generated/car-buyer-profile';

export interface CarBuyerProfile {
  name: string;
  /** Phone number of ten digits, or an empty text. */
  phoneNumber: string;
  email: string;
}

/** People have one profile: every conversation shows the new one. */
const showIn = (cache: ApolloCache, profile: CarBuyerProfile) => {
  const buyerProfile = { __typename: 'AutoBuyerProfile' as const, ...profile };
  cache.writeQuery({ query: CAR_BUYER_PROFILE, data: { autoBuyerProfile: buyerProfile } });
  cache.modify<{ chatDiscussion: object | null }>({
    fields: { chatDiscussion: (stored) => stored && { ...stored, buyerProfile } },
  });
};

/** Keeps how dealers reach the user, and tells the dealer of a listing if wanted. */
export function useSaveCarBuyerProfile(
  listing: { listingId?: string; itemId?: { itemId: string } },
  sendToDealer: boolean,
) {
  const [save] = useSaveCarBuyerProfileMutation();
  const [saveAndSend] = useSaveAndSendCarBuyerProfileMutation();
  /** Rejects when nothing has been saved. */
  return async (buyerProfile: CarBuyerProfile): Promise<void> => {
    const options = {
      variables: { ...listing, buyerProfile },
      update: (cache: ApolloCache) => showIn(cache, buyerProfile),
    };
    await (sendToDealer ? saveAndSend(options) : save(options));
  };
}
