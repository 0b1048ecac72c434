import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { updateListingInCache } from '@/domain/selling/listingCache';
import { ListingState } from '@/graphql/generated/schema';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ShippingOfferParams } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { earlierOfferMessage, checkoutMessages as messages } from './checkout.messages';
import { isAtOtherPrice, type Outcome, orderOf, type Purchase } from './purchase';

const successMessages: Record<Outcome, (typeof messages)[keyof typeof messages]> = {
  bought: messages.paymentComplete,
  ordered: messages.orderComplete,
  offered: messages.offerSent,
};

/** Tells the buyer how it has ended; answers how to leave the checkout then. `shown` is what they were about to send. */
export function useFinishPurchase(params: ShippingOfferParams) {
  const { listing, onOfferMade } = params;
  const { formatMessage } = useIntl();
  const { cache } = useApolloClient();
  const { setSuccessful } = useLoadingState();
  const closeScreen = useCloseScreen({ wholeFlow: true });
  const { navigateToChat } = useChatNavigation();

  return async (purchase: Purchase, outcome: Outcome, shown?: Purchase) => {
    const { order } = purchase;
    const price = shown?.transaction?.buyerOfferPrice ?? params.offerPrice;
    const isSurprise = outcome === 'bought' && price !== undefined && isAtOtherPrice(purchase, price);
    if (outcome !== 'offered') {
      // Bought items count as sold, so that their page offers them no longer.
      const { id, listingId } = listing;
      updateListingInCache({ id: String(id), listingId: listingId ?? '', state: ListingState.Sold })(cache);
    }
    if (!isSurprise) {
      await new Promise<void>((resolve) => setSuccessful(formatMessage(successMessages[outcome]), resolve));
    }
    return () => {
      if (order) {
        LDNavigation.performWhenAvailable(() =>
          LDNavigation.navigateToRoute(LDNavigableRoute.OrderConfirmation, { listing, order }),
        );
        return;
      }
      closeScreen(() => {
        onOfferMade?.();
        const openChat = () => navigateToChat({ listing });
        if (!isSurprise) {
          if (params.navigateToChat) LDNavigation.performWhenAvailable(openChat);
          return;
        }
        const total = formatMoney(orderOf(purchase).orderSummary.total.value, MoneyTrimType.TwoDecimals);
        const message = formatMessage(earlierOfferMessage, { total });
        LDCommonNavs.presentError({
          ldException: { title: formatMessage(messages.earlierOfferTitle), message },
          // Opened together, dialog and conversation count as one step for a browser, whose Back then skips the item.
          onDismiss: params.navigateToChat === false ? undefined : openChat,
        });
      });
    };
  };
}
