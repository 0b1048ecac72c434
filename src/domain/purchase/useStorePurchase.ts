import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { StartPurchaseInput } from '@/graphql/generated/schema';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useHoldScreen } from '@/navigation/useHoldScreen';
import { platformStore } from '@/platform/services/platformStore';
import { purchase } from './purchase';
import { purchaseMessages } from './purchase.messages';
import { useNotice } from './useNotice';

/** Purchases for buttons: one at a time, behind the loading overlay, and nobody leaves before they know how it ended. */
export function useStorePurchase() {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const tellNotice = useNotice();
  const { hold, release } = useHoldScreen();
  const isBuying = useRef(false);

  const tell = (title: MessageDescriptor, message: MessageDescriptor) =>
    LDCommonNavs.presentError({
      ldException: { title: formatMessage(title), message: formatMessage(message) },
    });

  /**
   * Never rejects. True once it is bought: the overlay then stays, for the caller's `setSuccessful` or `stopLoading`.
   * Whatever fails afterwards must not read as a failed purchase. Everything else has been told.
   */
  async function buy(input: StartPurchaseInput, message?: string): Promise<boolean> {
    if (isBuying.current) return false;
    if (!platformStore.isAvailable) {
      tell(purchaseMessages.absentTitle, purchaseMessages.absent);
      return false;
    }
    isBuying.current = true;
    startLoading(message);
    hold();
    try {
      const outcome = await purchase(client, input);
      if (outcome === 'bought') return true;
      stopLoading();
      if (outcome === 'pending') tellNotice(purchaseMessages.unknownTitle, purchaseMessages.pending);
      if (outcome === 'failed') tell(purchaseMessages.failedTitle, purchaseMessages.failed);
      if (outcome === 'owned') tell(purchaseMessages.ownedTitle, purchaseMessages.owned);
      if (outcome === 'unknown') tell(purchaseMessages.unknownTitle, purchaseMessages.unknown);
      if (outcome === 'refunded') tell(purchaseMessages.refundedTitle, purchaseMessages.refunded);
    } catch (error) {
      stopLoading();
      LDCommonNavs.presentError({ error });
    } finally {
      release();
      isBuying.current = false;
    }
    return false;
  }

  return { buy };
}
