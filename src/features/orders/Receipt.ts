import type { GetOrderReceiptQuery } from '@/graphql/generated/handwritten/orders';

export type Receipt = NonNullable<GetOrderReceiptQuery['orderReceipt']>;
