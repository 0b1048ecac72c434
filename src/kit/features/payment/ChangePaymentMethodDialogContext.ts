import { createContext } from 'react';

export const pages = {
  PAYMENT_METHOD_LIST: 'payment-method-list',
  ADD_PAYMENT_METHOD: 'add-payment-method',
} as const;

export type Page = (typeof pages)[keyof typeof pages];

interface ChangePaymentMethodDialogValue {
  setCurrentPage: (page: Page) => void;
  onClose: () => void;
}

export const ChangePaymentMethodDialogContext = createContext<ChangePaymentMethodDialogValue>({
  setCurrentPage: (page) => page,
  onClose: () => undefined,
});
