import { useGetShippingPostingInfoQuery } from '@/graphql/generated/post-flow';

/** Without the terms nothing can be shipped: one lost answer shall not decide that. */
const context = { httpOptions: { maxConnectionRetries: 3 } };

/** Shipping terms for sellers: the fee, the bounds of the price, the parcels. */
export const useGetShippingPostingInfo = () =>
  useGetShippingPostingInfoQuery({ fetchPolicy: 'cache-first', context });
