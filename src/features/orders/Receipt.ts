import type { GetOrderReceiptQuery } from '@/graphql/generated/orders';

export type Receipt = NonNullable<GetOrderReceiptQuery['orderReceipt']>;
