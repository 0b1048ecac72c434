import { useGetShippingPostingInfoQuery } from '@/graphql/generated/post-flow';

/** The terms on which sellers ship: the fee, the bounds of the price, the parcels. */
export const useGetShippingPostingInfo = () => useGetShippingPostingInfoQuery({ fetchPolicy: 'cache-first' });
