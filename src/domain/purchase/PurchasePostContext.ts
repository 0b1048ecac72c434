import { createContext, useContext } from 'react';
import type { EvaluatePurchasePostQuery } from '@/graphql/generated/paid-posting';
import type { PurchaseOption } from './purchaseOptions';

export interface PurchasePost {
  /** Fee of the listing that is being posted, as the server says it. */
  purchasePostData?: EvaluatePurchasePostQuery['evaluatePurchasePost'];
  /** Subscription options; absent when there are none. */
  subscriptionOptions?: readonly PurchaseOption[];
  preferredOptions?: readonly PurchaseOption[];
  selectedPurchaseOption?: PurchaseOption;
  selectPurchaseOption: (option?: PurchaseOption) => void;
  /** Title of the button that pays; absent while nothing is chosen. */
  purchasePostButtonTitle?: string;
  purchasePostPurchasing: boolean;
  evaluatingPurchasePost: boolean;
  reevaluatePurchasePost: () => Promise<void>;
  /** Paid fee: only the post itself is missing. */
  isPostFeePaid: boolean;
  /**
   * Posts, and takes the fee in between if the server asks for it: what can't be sold is refused before anybody pays.
   * Answers nothing if the fee isn't paid; it has told why not.
   */
  payForPost: <Post>(post: () => Promise<Post>, onPaid?: () => void) => Promise<Post | undefined>;
}

/** Outside a post nothing has to be paid. */
export const PurchasePostContext = createContext<PurchasePost>({
  selectPurchaseOption: () => {},
  purchasePostPurchasing: false,
  evaluatingPurchasePost: false,
  reevaluatePurchasePost: async () => {},
  isPostFeePaid: false,
  payForPost: (post) => post(),
});

export const usePurchasePost = () => useContext(PurchasePostContext);
