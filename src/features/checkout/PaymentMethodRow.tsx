import { useIntl } from 'react-intl';
import type { Order } from '@/data/transforms/createDefaultOrder';
import { imageForPaymentMethod } from '@/domain/payments/imageForPaymentMethod';
import { paymentMethodDisplayName } from '@/domain/payments/paymentMethodDisplayName';
import { shippingAddressMessages } from '@/domain/shipping/shippingAddress.messages';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { LDClickableHighlight } from '@/kit/native/LDClickableHighlight';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { checkoutMessages as messages } from './checkout.messages';

interface PaymentMethodRowProps {
  paymentMethod: Order['buyerDetails']['paymentMethod'] | undefined;
  /** True after somebody has tried to go on without a payment method. */
  showError: boolean;
  tapHandler: () => void;
}

/** What the buyer pays with, and the way to change it. */
export function PaymentMethodRow({ paymentMethod, showError, tapHandler }: PaymentMethodRowProps) {
  const { formatMessage } = useIntl();
  const required = ` ${formatMessage(shippingAddressMessages.required)}`;
  return (
    <LDStack direction="column" childSeparationStep={2}>
      <LDText textType="primaryBody1">
        {formatMessage(messages.paymentMethod)}
        {!paymentMethod && (
          <LDText textType="primaryBody1" color={showError ? 'error' : 'primary'}>
            {required}
          </LDText>
        )}
      </LDText>
      <LDClickableHighlight
        underlayColor="crystalPressed"
        hitSlop={12}
        testID="ShippingOfferScreenPaymentMethod"
        onClick={tapHandler}
      >
        <LDStack direction="row" axisDistribution="space-between" childSeparationStep={4}>
          {paymentMethod ? (
            <LDStack direction="row" grow={1} crossAxisDistribution="center" childSeparationStep={2}>
              <LDSVG localSVG={imageForPaymentMethod(paymentMethod)} />
              <LDText>{paymentMethodDisplayName(paymentMethod)}</LDText>
            </LDStack>
          ) : (
            <Box cx={{ flexShrink: 1 }}>
              <ErrorText variant="primaryBody2">
                {showError && formatMessage(messages.paymentMethodError)}
              </ErrorText>
            </Box>
          )}
          <LDText color="link">
            {formatMessage(paymentMethod ? commonActions.edit : commonActions.add)}
          </LDText>
        </LDStack>
      </LDClickableHighlight>
    </LDStack>
  );
}
