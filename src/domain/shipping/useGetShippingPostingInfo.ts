import { useGetShippingPostingInfoQuery } from '@/graphql/generated/post-flow';

/** Shipping terms for sellers: the fee, the bounds of the price, the parcels. */
export const useGetShippingPostingInfo = () => useGetShippingPostingInfoQuery({ fetchPolicy: 'cache-first' });
