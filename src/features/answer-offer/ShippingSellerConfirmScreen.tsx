import { useState } from 'react';
import { useIntl } from 'react-intl';
import { CheckoutFlowElementName, CheckoutFlowScreenName } from '@/analytics/payments/checkoutNames';
import { LdAnalyticsSellerShippingFlow } from '@/analytics/payments/LdAnalyticsSellerShippingFlow';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { transformConsumerOrder } from '@/data/transforms/transformOrders';
import { Amounts } from '@/domain/shipping/Amounts';
import { ShippingAddressRow } from '@/domain/shipping/ShippingAddressRow';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { phoneMask } from '@/kit/core/form/masks';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedMaskedInput } from '@/kit/native/LDValidatedMaskedInput';
import { PhoneValidator } from '@/kit/native/validation/validators';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { AcceptedOfferParams, OrderView, ShippingTransactionView } from '@/navigation/routes/shipping';
import { useScreenParams } from '@/navigation/useScreenParams';
import { sellerConfirmMessages as messages } from './sellerConfirm.messages';
import { useConfirmSale } from './useConfirmSale';

const SCREEN_NAME = 'ShippingSellerConfirmScreen';
const DIGITS = 10;
const validators = { phone: [PhoneValidator] };

export function ShippingSellerConfirmScreen() {
  const params = useScreenParams(LDNavigableRoute.ShippingSellerConfirm, 'shippingData', 'listing');
  return params && <Confirmation {...params} />;
}

/** Asks a seller for what the parcel service needs, and then sells. */
function Confirmation(params: AcceptedOfferParams) {
  const { buyerId, listing } = params;
  const { formatMessage } = useIntl();
  const [transaction, setTransaction] = useState(params.shippingData);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const { run: confirmSale, loading } = useConfirmSale({ ...params, shippingData: transaction });
  const { sellerAddress, orderSummary } = transformConsumerOrder({ order: transaction });
  const isWholeNumber = phoneNumber.length === DIGITS;

  const onConfirmPressed = () => {
    setIsChecked(true);
    if (!isWholeNumber || !sellerAddress) return;
    LdAnalyticsSellerShippingFlow.trackSellerOfferFlow(
      AnalyticsActionType.Click,
      CheckoutFlowScreenName.SellerConfirmAcceptOffer,
      CheckoutFlowElementName.ConfirmOffer,
      AnalyticsElementType.Button,
      buyerId,
      listing.ownerId,
      listing.listingId,
    );
    confirmSale(phoneNumber);
  };

  const editAddress = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.ShippingAddress, {
      listing,
      shippingData: transaction,
      isSeller: true,
      onAddressUpdated: (updated: ShippingTransactionView | OrderView) => {
        if ('transactionId' in updated) setTransaction(updated);
      },
    });

  return (
    <LDScreen screenName={SCREEN_NAME} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID="shipping-seller-confirm-screen"
      />
      <LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={5}>
            <Amounts {...orderSummary} />
            <LDSeparator />
            <ShippingAddressRow
              title={formatMessage(messages.returnAddress)}
              address={sellerAddress}
              showError={isChecked}
              tapHandler={editAddress}
              screenName={SCREEN_NAME}
            />
            <LDSeparator />
            <LDValidatedForm validators={validators}>
              <LDValidatedMaskedInput
                role="phone"
                mask={phoneMask}
                title={formatMessage(messages.phoneNumberLabel)}
                toolTipText={formatMessage(messages.phoneNumberTooltip)}
                hint={formatMessage(messages.phoneNumberHint)}
                text={phoneNumber}
                textChangeHandler={setPhoneNumber}
                error={
                  isChecked && !isWholeNumber ? formatMessage(messages.phoneNumberRequiredError) : undefined
                }
                keyboardType="phone-pad"
                autoComplete="tel"
                baseTestID="shipping-seller-confirm-screen.phone"
              />
            </LDValidatedForm>
          </LDStack>
        </LDMargin>
      </LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <LDButton
          title={formatMessage(messages.confirm)}
          onClick={onConfirmPressed}
          loading={loading}
          isFinal
          baseTestID="shipping-seller-confirm-screen.confirm"
        />
      </LDMargin>
    </LDScreen>
  );
}
