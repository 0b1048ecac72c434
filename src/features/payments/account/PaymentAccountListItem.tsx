import { type MessageDescriptor, useIntl } from 'react-intl';
import { translate } from '@/config/texts/translate';
import { imageForPaymentMethod } from '@/domain/payments/imageForPaymentMethod';
import { paymentMethodDisplayName, withLastFour } from '@/domain/payments/paymentMethodDisplayName';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDPaymentsMFALock } from '@/kit/native/icons/LDPaymentsMFALock';
import { LDClickableHighlight } from '@/kit/native/LDClickableHighlight';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { listItemMessages as messages } from './paymentAccountListItem.messages';

type ListedPaymentMethod = PaymentMethod & { creditCard: { expired?: boolean | null } | null };

interface DepositAccount {
  lastFour: string | null;
  default: boolean | null;
}

interface PaymentAccountListItemProps<Method extends ListedPaymentMethod, Account extends DepositAccount> {
  paymentMethod?: Method;
  /** Account that a seller is paid to, in place of what a buyer pays with. */
  depositMethod?: Account;
  paymentTapHandler?: (method: Method) => void;
  depositTapHandler?: (account: Account) => void;
  /** What a tap leads to, where it isn't a choice. */
  actionLabel?: keyof typeof actionLabels | 'none';
  /** Puts "default" or "expired" behind the name, not below it. */
  inlineDefault?: boolean;
  /** Text where there is neither a payment method nor a deposit method. */
  errorMessage?: string;
  testID?: string;
}

const actionLabels = { manage: messages.manage, edit: commonActions.edit, add: commonActions.add };

function findMark(isExpired: boolean, isDefault: boolean, inline: boolean): MessageDescriptor | undefined {
  if (isExpired) return inline ? messages.inlineExpired : messages.expired;
  if (isDefault) return inline ? messages.inlineDefault : messages.default;
  return undefined;
}

/** A card, wallet or bank account in a list. */
export function PaymentAccountListItem<Method extends ListedPaymentMethod, Account extends DepositAccount>({
  paymentMethod,
  depositMethod,
  paymentTapHandler,
  depositTapHandler,
  actionLabel = 'none',
  inlineDefault = false,
  errorMessage,
  testID,
}: PaymentAccountListItemProps<Method, Account>) {
  const { formatMessage } = useIntl();
  const isExpired = paymentMethod?.creditCard?.expired === true;
  const mark = findMark(isExpired, Boolean((depositMethod ?? paymentMethod)?.default), inlineDefault);
  const titleColor = errorMessage ? 'error' : 'primary';
  const markText = mark && (
    <LDText textType="secondaryBody2" color={isExpired ? 'error' : inlineDefault ? titleColor : 'secondary'}>
      {formatMessage(mark)}
    </LDText>
  );

  function press() {
    if (depositMethod && depositTapHandler) depositTapHandler(depositMethod);
    else if (paymentMethod) paymentTapHandler?.(paymentMethod);
  }

  const content = (
    <LDMargin marginStep={4}>
      <LDStack direction="row" grow={1} childSeparationStep={2} crossAxisDistribution="center">
        {paymentMethod && <LDSVG localSVG={imageForPaymentMethod(paymentMethod)} tint="primary" />}
        <LDStack direction="column" grow={1} basis={0} childSeparationStep={1}>
          <LDText textType={errorMessage ? 'tertiaryBody2' : 'primaryBody2'} color={titleColor}>
            {nameOf(paymentMethod, depositMethod) ?? errorMessage}
            {inlineDefault && markText}
          </LDText>
          {!inlineDefault && !depositMethod && markText}
          {depositMethod && (
            <LDStack direction="row" childSeparationStep={1} crossAxisDistribution="center">
              <LDSVG localSVG={resizeIcon(LDPaymentsMFALock, 16)} tint="secondary" />
              <LDText textType="secondaryBody2" color="secondary">
                {formatMessage(messages.mfaRequired)}
              </LDText>
            </LDStack>
          )}
        </LDStack>
        {actionLabel !== 'none' && (
          <LDText textType="secondaryBody1" color="link">
            {formatMessage(actionLabels[actionLabel])}
          </LDText>
        )}
      </LDStack>
    </LDMargin>
  );

  const isPressable = Boolean((depositMethod && depositTapHandler) || (paymentMethod && paymentTapHandler));
  return (
    <>
      {isPressable ? (
        <LDClickableHighlight underlayColor="crystalPressed" testID={testID} onClick={press}>
          {content}
        </LDClickableHighlight>
      ) : (
        content
      )}
      <LDMargin direction="column" marginLeftStep={4} marginRightStep={4}>
        <LDSeparator />
      </LDMargin>
    </>
  );
}

function nameOf(paymentMethod?: ListedPaymentMethod, depositMethod?: DepositAccount) {
  if (paymentMethod) return paymentMethodDisplayName(paymentMethod);
  return depositMethod && withLastFour(translate(messages.account), depositMethod.lastFour);
}
