import { absentService } from './absentService';
import { connectionTo } from './connectionTo';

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

/**
 * Turns what people type into tokens that are good once, so that it never reaches our own servers. It rejects with
 * errors that hold nothing of what was typed, as those are reported.
 */
export interface CardProcessor {
  tokenizeCard(card: CardRecord): Promise<string>;
  tokenizeBankAccount(account: BankAccountRecord): Promise<string>;
  tokenizeKYC(identity: IdentityRecord): Promise<string>;
}

const connection = connectionTo('stripe');

const load: () => Promise<CardProcessor> = {
  vendor: async () => (await import('./vendors/stripeTokens')).stripeTokens,
  played: async () => (await import('./played/playedCardProcessor')).playedCardProcessor,
  none: absentService('The card processor'),
}[connection];

export const cardProcessor = {
  /** Without it nobody can add a card or an account. */
  isAvailable: connection !== 'none',
  tokenizeCard: async (card) => (await load()).tokenizeCard(card),
  tokenizeBankAccount: async (account) => (await load()).tokenizeBankAccount(account),
  tokenizeKYC: async (identity) => (await load()).tokenizeKYC(identity),
} satisfies CardProcessor & { isAvailable: boolean };
