import { useIntl } from 'react-intl';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import { PaywallLegalCopy } from '@/domain/purchase/PaywallLegalCopy';
import {
  isContactSalesSelected,
  isSubscription,
  type PurchaseOption,
} from '@/domain/purchase/purchaseOptions';
import { useStorePurchase } from '@/domain/purchase/useStorePurchase';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { paywallScreenMessages as messages } from './paywall.messages';
import { usePaywallAnalytics } from './usePaywallAnalytics';

interface PaywallFooterProps {
  selectedOption?: PurchaseOption;
  categoryId?: string;
  screenName: string;
  /** Asks for the plans anew. */
  refetch?: () => Promise<unknown>;
}

/** Buys the chosen plan, or leads to the sales team. */
export function PaywallFooter({ selectedOption, categoryId, screenName, refetch }: PaywallFooterProps) {
  const { formatMessage } = useIntl();
  const { buy } = useStorePurchase();
  const { setSuccessful } = useLoadingState();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { navigateToWebView } = useWebViewNavigation();
  const { trackPurchasePaywallClick } = usePaywallAnalytics(screenName);
  const { buttonText, link } = selectedOption?.productInfo ?? {};
  const isContact = isContactSalesSelected(selectedOption);

  const press = useSingleAction(async () => {
    if (!selectedOption) return;
    if (isContact) return navigateToWebView({ url: link?.href ?? '' });
    const sku = getPaymentsByOS(selectedOption.productInfo)?.sku;
    const isBought = await buy({ sku, categoryId });
    // Failures to reload are only logged: by now people know whether the purchase worked.
    await refetch?.().catch((error) => LdAnalyticsDebug.logError(error, 'Plans after a purchase'));
    if (!isBought) return;
    trackPurchasePaywallClick();
    // Sellers with a plan or a paid post left pay nothing here: the text is as true for them as after a payment.
    const outcome = isSubscription(selectedOption) ? messages.planActive : messages.nextPostPaid;
    await new Promise<void>((resolve) => setSuccessful(formatMessage(outcome), resolve));
    navigateToMyListings();
  });

  const label = isContact
    ? link?.text || formatMessage(messages.contactSales)
    : buttonText || formatMessage(messages.subscribeNow);
  return (
    <ScreenFooter gutter>
      {!isContact && (
        <PaywallLegalCopy
          place={{ screenName }}
          subscriptionIsSelected={isSubscription(selectedOption)}
          ctaTitle={label}
        />
      )}
      <Button
        variant="primary"
        fullWidth
        disabled={!selectedOption}
        loading={press.loading}
        onClick={press.run}
        testId="PaywallSubscribe"
      >
        {label}
      </Button>
    </ScreenFooter>
  );
}
