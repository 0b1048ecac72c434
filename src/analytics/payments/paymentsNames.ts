import { ownNames, type ValueOf } from '../ownNames';

export const PaymentsAccountScreenIdentifier = {
  ...ownNames('Accounts', 'Transactions', 'PaymentDetail', 'FastDeposit', 'SelectPaymentMethod'),
  PaymentsAccount: 'PaymentsMain',
  KYC1: 'KYCName',
  KYC2: 'KYCBirthdaySSN',
  KYC3: 'KYCFullSSN',
  AddPaymentCard: 'PaymentAddCard',
  AddDepositCard: 'DepositAddDebitCard',
  AddDepositBankAccount: 'DepositAddBankAccount',
} as const;
export type PaymentsAccountScreenIdentifier = ValueOf<typeof PaymentsAccountScreenIdentifier>;

export const PaymentsScreenElement = {
  ...ownNames(
    'Back',
    'LearnMore',
    'Next',
    'Save',
    'Help',
    'CashOut',
    'AddDeposit',
    'EditDeposit',
    'AddCard',
    'ManageCard',
    'HowFastDepositWorks',
    'FastLearnMore',
    'FastDepositToggle',
    'EnableFastDeposit',
    'NotNow',
    'AddDebitCard',
    'AddBankAccount',
    'ItemDetail',
    'ViewReceipt',
    'PaidFasterLearnMore',
    'UserProfile',
    'Copy',
    'Cancel',
    'Close',
    'ShippingPolicy',
    'LindoraTerms',
  ),
  CopyClipboardDialog: 'CopyDialog',
} as const;
export type PaymentsScreenElement = ValueOf<typeof PaymentsScreenElement>;

export const PaymentAccountSubElement = ownNames('On', 'Off');
export type PaymentAccountSubElement = ValueOf<typeof PaymentAccountSubElement>;
