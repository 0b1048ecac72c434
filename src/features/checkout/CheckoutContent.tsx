import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { HelpArticleId } from '@/config/HelpArticleId';
import type { Order } from '@/data/transforms/createDefaultOrder';
import { Amounts } from '@/domain/shipping/Amounts';
import { ShippingAddressRow } from '@/domain/shipping/ShippingAddressRow';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDPurchaseProtection } from '@/kit/native/LDPurchaseProtection';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDOrderEstimatedDelivery } from '@/kit/native/order/LDOrderEstimatedDelivery';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { type ShippedListing, ShippingOfferType } from '@/navigation/routes/shipping';
import { checkoutMessages as messages, payMessage } from './checkout.messages';
import { PaymentMethodRow } from './PaymentMethodRow';

interface CheckoutContentProps {
  listing: ShippedListing;
  offerType: ShippingOfferType;
  order: Order;
  /** Payment method, if it can pay on this phone. */
  paymentMethod: Order['buyerDetails']['paymentMethod'] | undefined;
  showErrors: boolean;
  isSending: boolean;
  onPressEditAddress: () => void;
  onPressEditPaymentMethod: () => void;
  onEditPriceClick: () => void;
  onPressMakeOffer: () => void;
}

/** The whole purchase on one page: what, for how much, to where and with what. */
export function CheckoutContent({
  listing,
  offerType,
  order,
  paymentMethod,
  showErrors,
  isSending,
  onPressEditAddress,
  onPressEditPaymentMethod,
  onEditPriceClick,
  onPressMakeOffer,
}: CheckoutContentProps) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { orderSummary, buyerDetails } = order;
  const isOffer = offerType === ShippingOfferType.Default;
  const isMerchant = offerType === ShippingOfferType.Merchant;
  const total = formatMoney(orderSummary.total.value, MoneyTrimType.TwoDecimals);
  const titles = {
    [ShippingOfferType.Default]: formatMessage(messages.sendOffer),
    [ShippingOfferType.BuyNow]: formatMessage(payMessage, { total }),
    [ShippingOfferType.Merchant]: formatMessage(messages.placeOrder),
  };

  return (
    <>
      <LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={5}>
            <LDOrderEstimatedDelivery listing={listing} order={order} screenName="ShippingOfferScreen" />
            <LDSeparator />
            <Amounts {...orderSummary} />
            {isOffer && !listing.isFirmOnPrice && (
              <LDText color="link" onPress={onEditPriceClick}>
                {formatMessage(messages.editPrice)}
              </LDText>
            )}
            <LDSeparator />
            <ShippingAddressRow
              address={buyerDetails.address}
              showError={showErrors}
              tapHandler={onPressEditAddress}
              screenName="ShippingOfferScreen"
            />
            <LDSeparator />
            <PaymentMethodRow
              paymentMethod={paymentMethod}
              showError={showErrors}
              tapHandler={onPressEditPaymentMethod}
            />
            <LDSeparator />
            <LDPurchaseProtection
              isMerchant={isMerchant}
              onLearnMoreClick={() => navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy)}
            />
          </LDStack>
        </LDMargin>
      </LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <LDStack direction="column" childSeparationStep={2}>
          {isOffer && (
            <LDText textType="tertiaryBody2" color="secondary" textAlign="center">
              {formatMessage(messages.sellerAnswers)}
            </LDText>
          )}
          <LDButton
            title={titles[offerType]}
            onClick={onPressMakeOffer}
            loading={isSending}
            isFinal
            baseTestID="shipping-offer-screen.confirm"
          />
        </LDStack>
      </LDMargin>
    </>
  );
}
