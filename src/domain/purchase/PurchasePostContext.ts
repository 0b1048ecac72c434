import { createContext, useContext } from 'react';
import type { EvaluatePurchasePostQuery } from '@/graphql/generated/paid-posting';
import type { PurchaseOption } from './purchaseOptions';

export interface PurchasePost {
  /** What the server says about the fee of the listing that is being posted. */
  purchasePostData?: EvaluatePurchasePostQuery['evaluatePurchasePost'];
  /** Absent when there are none. */
  subscriptionOptions?: readonly PurchaseOption[];
  preferredOptions?: readonly PurchaseOption[];
  selectedPurchaseOption?: PurchaseOption;
  selectPurchaseOption: (option?: PurchaseOption) => void;
  /** Says what paying does; absent while nothing is chosen. */
  purchasePostButtonTitle?: string;
  purchasePostPurchasing: boolean;
  evaluatingPurchasePost: boolean;
  reevaluatePurchasePost: () => Promise<void>;
  /** Buys what is chosen and answers whether the listing may be posted now. Has told why not. */
  takeSelectedOption: () => Promise<boolean>;
}

/** Outside a post nothing has to be paid. */
export const PurchasePostContext = createContext<PurchasePost>({
  selectPurchaseOption: () => {},
  purchasePostPurchasing: false,
  evaluatingPurchasePost: false,
  reevaluatePurchasePost: async () => {},
  takeSelectedOption: async () => true,
});

export const usePurchasePost = () => useContext(PurchasePostContext);
