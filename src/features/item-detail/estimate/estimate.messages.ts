import { defineMessage, defineMessages } from 'react-intl';

export const estimateMessages = defineMessages({
  title: {
    id: 'listing-detail.calculator-estimate.title',
    defaultMessage: 'Est. Monthly Payment*',
    description: 'Title of the calculator for car loans',
  },
  perMonth: {
    id: 'listing-detail.calculator-estimate.mo-payment-sufix-sm',
    defaultMessage: '/mo',
    description: 'Follows an amount: per month',
  },
  price: {
    id: 'listing-detail.calculator-estimate.price-title',
    defaultMessage: 'Vehicle price',
    description: 'Label of the price in the calculator',
  },
  priceHint: {
    id: 'listing-detail.calculator-estimate.price-hint',
    defaultMessage:
      'The price you expect to pay for the vehicle. The default value is the price listed by the seller.',
    description: 'Help for the price in the calculator',
  },
  down: {
    id: 'listing-detail.calculator-estimate.down-title',
    defaultMessage: 'Cash down',
    description: 'Label of what is paid at once',
  },
  downHint: {
    id: 'listing-detail.calculator-estimate.down-hint',
    defaultMessage: 'The amount of money that you plan to pay towards the vehicle at the time of purchase.',
    description: 'Help for what is paid at once',
  },
  rate: {
    id: 'listing-detail.calculator-estimate.rate-title',
    defaultMessage: 'Interest rate',
    description: 'Label of the yearly interest rate in percent',
  },
  rateHint: {
    id: 'listing-detail.calculator-estimate.rate-hint',
    defaultMessage:
      'The rate of interest paid to borrow money from a lender when financing the purchase of a vehicle. Adjust the interest rate up or down to best fit your situation (the default rate is just a starting point).',
    description: 'Help for the interest rate',
  },
  term: {
    id: 'listing-detail.calculator-estimate.loan-title',
    defaultMessage: 'Loan term',
    description: 'Label of the choice of how long the loan runs',
  },
  termHint: {
    id: 'listing-detail.calculator-estimate.loan-hint',
    defaultMessage: 'The length of the loan until the vehicle is paid off (typically measured in months).',
    description: 'Help for how long the loan runs',
  },
  months: {
    id: 'listing-detail.calculator-estimate.loan-periods',
    defaultMessage: 'months',
    description: 'Follows a number: 60 months',
  },
  about: {
    id: 'listing-detail.calculator-estimate.about-title',
    defaultMessage: '*About this estimate',
    description: 'Heading of what the estimate is worth',
  },
  disclaimer: {
    id: 'listing-detail.calculator-estimate.',
    defaultMessage:
      'This calculator is for hypothetical purposes only. Its estimates are based on the information you enter and on assumptions about market averages. They are not an offer of credit or financial advice from anyone, and they don’t include taxes or fees. That you find the calculator here does not mean that the dealership offers financing: please contact the dealer to find out.',
    description: 'What the estimate of a monthly payment is worth',
  },
});

export const estimateEntryWithoutLoanMessage = defineMessage({
  id: 'listing-detail.calculator-estimate.entry-without-loan',
  defaultMessage: 'Estimate monthly payment',
  description:
    'Opens the calculator for a car that the buyer’s cash pays in full, so that no loan is left to tell of',
});

export const estimateEntryMessage = defineMessage<{ payment: string }>({
  id: 'listing-detail.calculator-estimate.entry',
  defaultMessage: 'Est. {payment}/mo',
  description: 'Stands with the price of a car: what a loan for it would cost a month. Opens the calculator',
});
