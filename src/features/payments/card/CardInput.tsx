import { type ReactNode, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import type { Accepted } from '@/graphql/hooks';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import type { InputMask } from '@/kit/core/form/Input';
import { cardCodeMask, cardExpiryMask, cardNumberMask, postCodeMask } from '@/kit/core/form/masks';
import { doneBar } from '@/kit/native/doneBar';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDInput, type LDInputHandle, type LDInputProps } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDMaskedInput } from '@/kit/native/LDMaskedInput';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDStripeTrustCard } from '../LDStripeTrustCard';
import type { StoringMutation } from '../useStoreToken';
import type { CardField } from './cardFields';
import { cardInputMessages as messages } from './cardInput.messages';
import { useSaveCard } from './useSaveCard';

interface CardInputProps<TData> {
  /** Stores the card: to pay with, or to be paid to. */
  mutation: StoringMutation<TData>;
  /** Name of the screen, for analytics. */
  screenName: PaymentsAccountScreenIdentifier;
  /** Content above the fields. */
  topContent: ReactNode;
  /** Called with the server's answer once it has stored the card. */
  resultHandler: (data: Accepted<TData>) => void;
  /** Content below the button. */
  children?: ReactNode;
}

/** The form for a credit or debit card. */
export function CardInput<TData>({
  mutation,
  screenName,
  topContent,
  resultHandler,
  children,
}: CardInputProps<TData>) {
  const { formatMessage } = useIntl();
  const { card, errors, change, save, isSaving } = useSaveCard(mutation, screenName, resultHandler);
  const fields = useRef<Partial<Record<CardField, LDInputHandle | null>>>({});

  const fieldProps = (field: CardField, next?: CardField): LDInputProps => ({
    ref: (handle) => {
      fields.current[field] = handle;
      handle?.setPrivate();
    },
    title: formatMessage(messages[field]),
    text: card[field],
    textChangeHandler: (text) => change(field, text),
    error: errors[field],
    returnKeyType: next ? 'next' : 'done',
    submitBehavior: next ? 'submit' : 'blurAndSubmit',
    onSubmitEditing: () => next && fields.current[next]?.focus(),
    baseTestID: `card-input.${field}`,
  });
  const digitProps = (mask: InputMask, ...names: Parameters<typeof fieldProps>) => ({
    ...fieldProps(...names),
    mask,
    keyboardType: 'number-pad' as const,
    keyboardBar: doneBar,
  });

  return (
    <LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <LDStack direction="column" childSeparationStep={4}>
          {topContent}
          <LDInput
            {...fieldProps('name', 'number')}
            autoCapitalize="words"
            autoComplete="cc-name"
            autoCorrect={false}
          />
          <LDMaskedInput {...digitProps(cardNumberMask, 'number', 'expiry')} autoComplete="cc-number" />
          <LDStack direction="row" childSeparationStep={4}>
            <LDFlex grow={1} basis={0}>
              <LDMaskedInput
                {...digitProps(cardExpiryMask, 'expiry', 'cvc')}
                hint={formatMessage(messages.expiryHint)}
                autoComplete="cc-exp"
              />
            </LDFlex>
            <LDFlex grow={1} basis={0}>
              <LDMaskedInput
                {...digitProps(cardCodeMask, 'cvc', 'zip')}
                toolTipText={formatMessage(messages.cvcHelp)}
                autoComplete="cc-csc"
              />
            </LDFlex>
          </LDStack>
          <LDMaskedInput {...digitProps(postCodeMask, 'zip')} autoComplete="postal-code" />
          <LDStripeTrustCard />
          <LDButton
            title={formatMessage(commonActions.save)}
            loading={isSaving}
            onClick={save}
            baseTestID="card-input.save-button"
          />
          {children}
        </LDStack>
      </LDMargin>
    </LDScrollView>
  );
}
