import type { StoreObject, TypePolicies } from '@apollo/client/cache';

/** Payment methods without a `uuid`, which some documents leave out, are a part of their parent. */
const byUuid = ({ __typename, uuid }: Readonly<StoreObject>) => (uuid ? `${__typename}:${uuid}` : undefined);

/** Payment methods are shared records: the same card is shown in lists, checkouts and receipts. */
export const paymentPolicies: TypePolicies = {
  PaymentMethod: { keyFields: byUuid, merge: true },
  DepositMethod: { keyFields: byUuid, merge: true },
};
