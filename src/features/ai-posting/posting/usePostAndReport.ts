import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import { usePhoenixAnalytics } from '@/domain/ai-posting/usePhoenixAnalytics';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { usePresentError } from '@/frame/usePresentError';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';

/** Posts the item from a screen of the flow. A failure is told, and the form stays as it is. */
export function usePostAndReport(screenName: string) {
  const { postItem } = usePhoenixPostFlow();
  const { sendPostedEvent } = usePhoenixAnalytics();
  const { payForPost, reevaluatePurchasePost } = usePurchasePost();
  const presentError = usePresentError();

  return async function postAndReport(item: PhoenixItem) {
    try {
      const posted = await payForPost(() => postItem(item));
      if (posted) sendPostedEvent(item, screenName, posted.listingId);
    } catch (error) {
      presentError({ error });
      // The post may have failed for a fee that wasn't known of.
      void reevaluatePurchasePost();
    }
  };
}
