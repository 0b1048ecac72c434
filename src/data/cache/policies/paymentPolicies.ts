import type { StoreObject, TypePolicies } from '@apollo/client/cache';

/** Some documents leave the id out; there the record is a part of its parent. */
const byUuid = ({ __typename, uuid }: Readonly<StoreObject>) => (uuid ? `${__typename}:${uuid}` : undefined);

/** The same card is shown in lists, checkouts and receipts. */
export const paymentPolicies: TypePolicies = {
  PaymentMethod: { keyFields: byUuid, merge: true },
  DepositMethod: { keyFields: byUuid, merge: true },
};
