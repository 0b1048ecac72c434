import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { updateListingInCache } from '@/domain/selling/listingCache';
import { ListingState } from '@/graphql/generated/schema';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ShippingOfferParams } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { checkoutMessages as messages } from './checkout.messages';
import type { Outcome, Purchase } from './purchase';

const successMessages: Record<Outcome, (typeof messages)[keyof typeof messages]> = {
  bought: messages.paymentComplete,
  ordered: messages.orderComplete,
  offered: messages.offerSent,
};

/** Tells the buyer how it has ended; answers how to leave the checkout then. */
export function useFinishPurchase(params: ShippingOfferParams) {
  const { listing, onOfferMade, navigateToChat: isFollowedByChat } = params;
  const { formatMessage } = useIntl();
  const { cache } = useApolloClient();
  const { setSuccessful } = useLoadingState();
  const closeScreen = useCloseScreen({ wholeFlow: true });
  const { navigateToChat } = useChatNavigation();

  return async ({ order }: Purchase, outcome: Outcome) => {
    if (outcome !== 'offered') {
      // Bought items count as sold, so that their page offers them no longer.
      const { id, listingId } = listing;
      updateListingInCache({ id: String(id), listingId: listingId ?? '', state: ListingState.Sold })(cache);
    }
    await new Promise<void>((resolve) => setSuccessful(formatMessage(successMessages[outcome]), resolve));
    return () => {
      if (order) {
        LDNavigation.performWhenAvailable(() =>
          LDNavigation.navigateToRoute(LDNavigableRoute.OrderConfirmation, { listing, order }),
        );
        return;
      }
      closeScreen(() => onOfferMade?.());
      if (isFollowedByChat) LDNavigation.performWhenAvailable(() => navigateToChat({ listing }));
    };
  };
}
