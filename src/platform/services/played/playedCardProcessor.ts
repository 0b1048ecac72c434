import { randomUUID } from '../../device/random';
import { refuseCard, refuseIdentity } from '../cardErrors';
import type { CardProcessor, CardRecord } from '../cardProcessor';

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

function findFault({ number, expMonth, expYear, cvc, addressZip }: CardRecord): string[] | undefined {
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

/** Checks as the processor does, and keeps and reports nothing of what it is given. */
export const playedCardProcessor: CardProcessor = {
  tokenizeCard: async (card) => {
    const fault = findFault(card);
    if (fault) throw refuseCard(...fault);
    const digits = digitsOf(card.number);
    return writeToken('card', networkOf(digits), digits.slice(-4));
  },

  tokenizeBankAccount: async ({ routingNumber, accountNumber }) => {
    if (!/^\d{9}$/.test(routingNumber) || !/^\d{4,17}$/.test(accountNumber)) {
      throw new Error('Bank account refused');
    }
    return writeToken('bank', 'us', accountNumber.slice(-4));
  },

  tokenizeKYC: async ({ ssn_last_4, id_number }) => {
    if (IMPOSSIBLE_IDENTITY.test(digitsOf(id_number ?? ssn_last_4 ?? ''))) throw refuseIdentity();
    return `tok_identity_${randomUUID()}`;
  },
};
