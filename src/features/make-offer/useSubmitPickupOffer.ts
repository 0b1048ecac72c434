import { useIntl } from 'react-intl';
import type { ListingView } from '@/data/transforms/transformListingDetail';
import { useRefreshItem } from '@/domain/listing/useRefreshItem';
import { usePushPromptWithCustomRunner } from '@/domain/permissions/push/usePushPromptWithCustomRunner';
import { useAction } from '@/frame/useAction';
import { useMakePickupOfferMutation } from '@/graphql/generated/pickup';
import { useSuggestedMessagesLazyQuery } from '@/graphql/generated/suggested-messages';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHoldScreen } from '@/navigation/useHoldScreen';
import { makeOfferMessages as messages } from './makeOffer.messages';

/** Sends an offer to the seller and then leads back to the item. A refused one leaves the screen as it is. */
export function useSubmitPickupOffer({ id, listingId }: ListingView) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const [makeOffer] = useMakePickupOfferMutation();
  const [refreshConversation] = useSuggestedMessagesLazyQuery({ fetchPolicy: 'network-only' });
  const { presentPushPrimerPromptIfNeeded } = usePushPromptWithCustomRunner({ shouldCheckCooldown: true });
  const closeScreen = useCloseScreen();
  const refreshItem = useRefreshItem();
  const { hold, release } = useHoldScreen();

  return useAction(async (offerPrice: number) => {
    startLoading();
    hold();
    try {
      await makeOffer({ variables: { offerPrice, itemId: String(id) } });
    } catch (error) {
      stopLoading();
      release();
      throw error;
    } finally {
      refreshItem();
    }
    // The item's conversation exists from now on.
    refreshConversation({ variables: { listingId } }).catch(() => undefined);
    await new Promise<void>((resolve) => setSuccessful(formatMessage(messages.sent), resolve));
    release();
    closeScreen();
    // Notifications are asked for: the seller's answer may come when the app is closed.
    presentPushPrimerPromptIfNeeded();
  });
}
