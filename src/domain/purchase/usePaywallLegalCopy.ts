import { useIntl } from 'react-intl';
import { paywallMessages as messages } from './paywall.messages';
import { isContactSalesSelected, type PurchaseOption } from './purchaseOptions';

interface PaywallChoice {
  isSubscriptionSelected: boolean;
  optionsToRender: readonly PurchaseOption[] | undefined;
  /** Title of the button, where it doesn't post. */
  buttonTitle?: string;
}

/** Single price: that of the only thing that can be bought here. */
const findSinglePrice = ([first, second, ...others]: readonly PurchaseOption[]) =>
  others.length === 0 && (!second || isContactSalesSelected(second)) ? first?.priceToDisplay : undefined;

/** Legal copy: what the button that pays for a post says, and what people agree to with it. */
export function usePaywallLegalCopy({
  isSubscriptionSelected,
  optionsToRender = [],
  buttonTitle,
}: PaywallChoice) {
  const { formatMessage } = useIntl();
  const price = findSinglePrice(optionsToRender);
  const title = isSubscriptionSelected ? messages.subscriptionTitle : messages.singlePostTitle;
  const ctaTitle = price ? formatMessage(messages.ctaPriceToPost, { title: price }) : formatMessage(title);
  return {
    ctaTitle,
    legalTerms: formatMessage(messages.legalTerms, { title: buttonTitle ?? ctaTitle }),
    legalTermsAcknowledge: formatMessage(messages.legalTermsAcknowledge),
    subscriptionTerms: isSubscriptionSelected ? formatMessage(messages.subscriptionTerms) : undefined,
  };
}
