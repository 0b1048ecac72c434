import {
  useBuyerShippingReturnViewLazyQuery,
  useSellerShippingReturnViewLazyQuery,
} from '@/graphql/generated/refunds';
import type { ReturnViewState } from '@/graphql/generated/schema';

const options = { fetchPolicy: 'network-only' } as const;

/** Asks the server whether the return has reached a state, though no answer came to what would lead there. */
export function useFindBuyersReturn(returnId = '') {
  const [findReturn] = useBuyerShippingReturnViewLazyQuery(options);
  return async (state: ReturnViewState) => {
    const { data } = await findReturn({ variables: { returnId } });
    const view = data?.getReturnBuyerView;
    return view?.returnView === state && view;
  };
}

/** Asks the server, for the seller, whether the return has reached a state. */
export function useFindSellersReturn(returnId = '') {
  const [findReturn] = useSellerShippingReturnViewLazyQuery(options);
  return async (state: ReturnViewState) => {
    const { data } = await findReturn({ variables: { returnId } });
    const view = data?.getReturnSellerView;
    return view?.returnView === state && view;
  };
}
