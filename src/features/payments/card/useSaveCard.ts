import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import {
  type PaymentsAccountScreenIdentifier,
  PaymentsScreenElement,
} from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { usePresentError } from '@/frame/usePresentError';
import type { Accepted } from '@/graphql/hooks';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { paymentsMessages } from '../payments.messages';
import { tokenizeCreditCard } from '../tokenize';
import { type StoringMutation, useStoreToken } from '../useStoreToken';
import {
  type CardField,
  type CardFields,
  emptyCard,
  emptyFields,
  findFaultyField,
  toCardRecord,
} from './cardFields';
import { cardInputMessages as messages } from './cardInput.messages';

/** Holds what is typed about a card, and has it stored. The card itself never leaves the phone. */
export function useSaveCard<TData>(
  mutation: StoringMutation<TData>,
  screenName: PaymentsAccountScreenIdentifier,
  resultHandler: (data: Accepted<TData>) => void,
) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const [card, setCard] = useState(emptyCard);
  const [errors, setErrors] = useState<Partial<CardFields>>({});
  const presentError = usePresentError();
  const storeToken = useStoreToken(mutation, (data) => {
    setCard(emptyCard);
    resultHandler(data);
  });

  function change(field: CardField, text: string) {
    setCard((current) => ({ ...current, [field]: text }));
    setErrors((current) => ({ ...current, [field]: undefined }));
  }

  const { run: save, loading: isSaving } = useSingleAction(async () => {
    const empty = emptyFields(card);
    const required = formatMessage(paymentsMessages.required);
    if (empty.length > 0) {
      setErrors(Object.fromEntries(empty.map((field) => [field, required])));
      return;
    }
    const record = toCardRecord(card);
    setErrors(record ? {} : { expiry: formatMessage(messages.invalidExpiry) });
    if (!record) return;

    LDAnalyticsPayments.logPaymentsButtonEvent(
      AnalyticsActionType.Click,
      PaymentsScreenElement.Save,
      screenName,
    );
    startLoading(formatMessage(paymentsMessages.saving));
    try {
      await storeToken(card, () => tokenizeCreditCard(record));
    } catch (error) {
      stopLoading();
      setErrors(findFaultyField(error));
      const [title, message] = [formatMessage(messages.errorTitle), formatMessage(messages.errorBody)];
      presentError({ ldException: { title, message } });
    }
  });

  return { card, errors, change, save, isSaving };
}
