import { randomUUID } from '../random';

/** The fields as people type them, spaces included. */
export interface CardRecord {
  name: string;
  number: string;
  /** 1 to 12. */
  expMonth: number;
  /** Four digits. */
  expYear: number;
  cvc: string;
  addressZip: string;
}

export interface BankAccountRecord {
  routingNumber: string;
  accountNumber: string;
}

interface IdentityAddress {
  line1: string;
  line2: string;
  city: string;
  state: string;
  postal_code: string;
}

/** Each step of the identity check hands over a part of it. */
export interface IdentityRecord {
  first_name?: string;
  last_name?: string;
  dob?: { month: number; day: number; year: number };
  ssn_last_4?: string;
  id_number?: string;
  address?: IdentityAddress;
}

export const CARD_ERROR_CODE = 'com.stripe.lib:StripeErrorCodeKey';
export const CARD_ERROR_MESSAGE = 'com.stripe.lib:ErrorMessageKey';
export const IDENTITY_ERROR_CODE = 'STRIPE_KYC_TOKENIZE_ERROR';

export const digitsOf = (text: string) => text.replace(/\D/g, '');

const networks: readonly (readonly [name: string, beginning: RegExp])[] = [
  ['visa', /^4/],
  ['mastercard', /^(5[1-5]|2[2-7])/],
  ['american_express', /^3[47]/],
  ['discover', /^6(011|5)/],
];

export const networkOf = (number: string) =>
  networks.find(([, beginning]) => beginning.test(number))?.[0] ?? 'unknown';

/** The last digit of a card number is a check on the others. */
export function isCardNumber(number: string) {
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return number.length >= 13 && sum % 10 === 0;
}

/** The processor's own number for cards that it can't handle right now. */
const UNAVAILABLE = '4000000000000119';
const IMPOSSIBLE_IDENTITY = /^0+$/;

function findFault({ number, expMonth, expYear, cvc, addressZip }: CardRecord) {
  const digits = digitsOf(number);
  const today = new Date();
  const isExpired = expYear * 12 + expMonth <= today.getFullYear() * 12 + today.getMonth();
  if (digits === UNAVAILABLE) return ['processing_error', 'The card can’t be checked right now.'];
  if (!isCardNumber(digits)) return ['incorrect_number', 'Your card number is incorrect.'];
  if (isExpired) return ['invalid_expiry_year', 'Your card has expired.'];
  if (cvc.length !== (networkOf(digits) === 'american_express' ? 4 : 3)) {
    return ['invalid_cvc', 'Your card’s security code is invalid.'];
  }
  return /^\d{5}$/.test(addressZip) ? undefined : ['incorrect_zip', 'Your ZIP code is incorrect.'];
}

/** Says what lists of cards and accounts show, and nothing else of what was typed. The local backend reads it. */
const writeToken = (kind: 'card' | 'bank', network: string, lastFour: string) =>
  `tok_${kind}_${network}_${lastFour}_${randomUUID()}`;

const refuseCard = ([code, message]: string[]) =>
  Object.assign(new Error('Card refused'), {
    userInfo: { [CARD_ERROR_CODE]: code, [CARD_ERROR_MESSAGE]: message },
  });

/**
 * Turns what people type into tokens that are good once, so that it never reaches our own servers. Stripe's module
 * isn't part of this build: what stands here checks as it does, and keeps and reports nothing of what it is given.
 */
export const cardProcessor = {
  tokenizeCard: async (card: CardRecord): Promise<string> => {
    const fault = findFault(card);
    if (fault) throw refuseCard(fault);
    const digits = digitsOf(card.number);
    return writeToken('card', networkOf(digits), digits.slice(-4));
  },

  tokenizeBankAccount: async ({ routingNumber, accountNumber }: BankAccountRecord): Promise<string> => {
    if (!/^\d{9}$/.test(routingNumber) || !/^\d{4,17}$/.test(accountNumber)) {
      throw new Error('Bank account refused');
    }
    return writeToken('bank', 'us', accountNumber.slice(-4));
  },

  tokenizeKYC: async ({ ssn_last_4, id_number }: IdentityRecord): Promise<string> => {
    if (IMPOSSIBLE_IDENTITY.test(digitsOf(id_number ?? ssn_last_4 ?? ''))) {
      throw Object.assign(new Error('Identity refused'), { code: IDENTITY_ERROR_CODE });
    }
    return `tok_identity_${randomUUID()}`;
  },
};
