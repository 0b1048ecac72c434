import { useState } from 'react';
import { useIntl } from 'react-intl';
import { usePresentError } from '@/frame/usePresentError';
import { ADD_DEPOSIT_METHOD } from '@/graphql/generated/payments';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { paymentsMessages } from '../payments.messages';
import { tokenizeBankAccount } from '../tokenize';
import { useStoreToken } from '../useStoreToken';
import { depositMessages as messages } from './deposit.messages';

/** Account and routing numbers are typed twice: money sent to another account doesn't come back. */
export const emptyAccount = {
  routingNumber: '',
  confirmRoutingNumber: '',
  accountNumber: '',
  confirmAccountNumber: '',
};

export type BankField = keyof typeof emptyAccount;

/** Which of the two numbers a field is about. */
export const subjects = {
  routingNumber: 'routingNumber',
  confirmRoutingNumber: 'routingNumber',
  accountNumber: 'accountNumber',
  confirmAccountNumber: 'accountNumber',
} as const satisfies Record<BankField, BankField>;

/** Holds what is typed about a bank account, and has it stored. The numbers themselves never leave the phone. */
export function useSaveBankAccount(onSaved: () => void) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const [account, setAccount] = useState(emptyAccount);
  const [errors, setErrors] = useState<{ routingNumber?: string; accountNumber?: string }>({});
  const presentError = usePresentError();
  const storeToken = useStoreToken(ADD_DEPOSIT_METHOD, () => {
    setAccount(emptyAccount);
    setSuccessful(formatMessage(messages.bankSaved));
    onSaved();
  });

  function change(field: BankField, text: string) {
    setAccount((current) => ({ ...current, [field]: text }));
    setErrors((current) => ({ ...current, [subjects[field]]: undefined }));
  }

  function findError(number: string, repetition: string) {
    if (number !== repetition) return formatMessage(messages.mismatch);
    return number ? undefined : formatMessage(paymentsMessages.required);
  }

  const { run: save, loading: isSaving } = useSingleAction(async () => {
    const { routingNumber, confirmRoutingNumber, accountNumber, confirmAccountNumber } = account;
    const found = {
      routingNumber: findError(routingNumber, confirmRoutingNumber),
      accountNumber: findError(accountNumber, confirmAccountNumber),
    };
    setErrors(found);
    if (found.routingNumber || found.accountNumber) return;

    startLoading(formatMessage(paymentsMessages.saving));
    try {
      await storeToken(account, () => tokenizeBankAccount({ routingNumber, accountNumber }));
    } catch {
      stopLoading();
      const [title, message] = [
        formatMessage(messages.bankErrorTitle),
        formatMessage(messages.bankErrorBody),
      ];
      presentError({ ldException: { title, message } });
    }
  });

  return { account, errors, change, save, isSaving };
}
