import { createContext } from 'react';

/** A package that a seller can buy when a category asks for payment. */
type PurchaseOption = {
  priceToDisplay?: string | null;
  productInfo?: {
    type?: string | null;
    paymentDataIos?: { sku?: string | null } | null;
    paymentDataAndroid?: { sku?: string | null } | null;
  } | null;
};

export type PaidPosting = {
  categoryId?: string;
  postSessionId?: string;
  selectedPurchaseOption?: PurchaseOption;
};

/** What is being posted and paid for; empty where packages are sold without a draft. */
export const PaidPostingContext = createContext<PaidPosting>({});
