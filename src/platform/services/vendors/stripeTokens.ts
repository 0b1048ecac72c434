import { Config } from '../../bundle/buildConfig';
import { http } from '../../network/http';
import { refuseCard, refuseIdentity } from '../cardErrors';
import type { CardProcessor } from '../cardProcessor';

const ADDRESS = 'https://api.stripe.com/v1/tokens';

type Value = string | number | undefined | { [name: string]: Value };

const digitsOf = (text?: string) => text?.replace(/\D/g, '');

/** As Stripe reads records: `card[number]=…`. What is empty stays out. */
function toFields(name: string, value: Value): string[] {
  if (typeof value === 'object') {
    return Object.entries(value).flatMap(([key, part]) => toFields(`${name}[${key}]`, part));
  }
  return value === undefined || value === ''
    ? []
    : [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`];
}

interface Answer {
  id?: string;
  error?: { type?: string; code?: string; message?: string };
}

/** Rejects only if there was no answer, and says nothing then of what was sent. */
async function createToken(kind: 'card' | 'bank_account' | 'person', record: Value): Promise<Answer> {
  const { data } = await http.post(ADDRESS, toFields(kind, record).join('&'), {
    headers: {
      Authorization: `Bearer ${Config.STRIPE_PUBLISHABLE_KEY}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    },
    isSuccess: () => true,
  });
  return Object(data);
}

/**
 * Stripe's own way to make tokens. Its package for phones takes cards from its own fields only. The account has to
 * allow "card data collection with a publishable key without prebuilt elements", or every card is refused.
 */
export const stripeTokens: CardProcessor = {
  async tokenizeCard({ name, number, expMonth, expYear, cvc, addressZip }) {
    const { id, error } = await createToken('card', {
      name,
      number: digitsOf(number),
      exp_month: expMonth,
      exp_year: expYear,
      cvc,
      address_zip: addressZip,
    });
    if (id) return id;
    // Only messages about cards are meant for the people who typed them; others can repeat what was typed.
    throw refuseCard(error?.code, error?.type === 'card_error' ? error.message : undefined);
  },

  async tokenizeBankAccount({ routingNumber, accountNumber }) {
    const { id, error } = await createToken('bank_account', {
      country: 'US',
      currency: 'usd',
      routing_number: routingNumber,
      account_number: accountNumber,
    });
    if (id) return id;
    throw new Error(`Bank account refused: ${error?.code}`);
  },

  async tokenizeKYC({ ssn_last_4, id_number, dob, address, ...names }) {
    const { id } = await createToken('person', {
      ...names,
      dob,
      address: address && { ...address },
      ssn_last_4: digitsOf(ssn_last_4),
      id_number: digitsOf(id_number),
    });
    if (id) return id;
    throw refuseIdentity();
  },
};
