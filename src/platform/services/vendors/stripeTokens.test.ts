import { CARD_ERROR_CODE, CARD_ERROR_MESSAGE, IDENTITY_ERROR_CODE } from '../cardErrors';
import { stripeTokens } from './stripeTokens';

const request = jest.spyOn(globalThis, 'fetch');

const answer = (status: number, body: unknown) =>
  request.mockResolvedValue({ status, text: async () => JSON.stringify(body) } as Response);

const sent = () => Object.fromEntries(new URLSearchParams(String(request.mock.lastCall?.[1]?.body)));

const card = {
  name: 'Ann Ash & Sons',
  number: '4242 4242 4242 4242',
  expMonth: 9,
  expYear: 2031,
  cvc: '123',
  addressZip: '62704',
};
const account = { routingNumber: '110000000', accountNumber: '000123456789' };
const identity = {
  first_name: 'Ann',
  last_name: 'Ash',
  id_number: '123-45-6789',
  address: { line1: '1 Main St', line2: '', city: 'Springfield', state: 'IL', postal_code: '62704' },
};

test('makes tokens of cards, bank accounts and identities', async () => {
  answer(200, { id: 'tok_1' });
  expect(await stripeTokens.tokenizeCard(card)).toBe('tok_1');
  expect(sent()).toEqual({
    'card[name]': 'Ann Ash & Sons',
    'card[number]': '4242424242424242',
    'card[exp_month]': '9',
    'card[exp_year]': '2031',
    'card[cvc]': '123',
    'card[address_zip]': '62704',
  });
  expect(await stripeTokens.tokenizeBankAccount(account)).toBe('tok_1');
  expect(sent()).toEqual({
    'bank_account[country]': 'US',
    'bank_account[currency]': 'usd',
    'bank_account[routing_number]': '110000000',
    'bank_account[account_number]': '000123456789',
  });
  expect(await stripeTokens.tokenizeKYC(identity)).toBe('tok_1');
  expect(sent()).toEqual({
    'person[first_name]': 'Ann',
    'person[last_name]': 'Ash',
    'person[id_number]': '123456789',
    'person[address][line1]': '1 Main St',
    'person[address][city]': 'Springfield',
    'person[address][state]': 'IL',
    'person[address][postal_code]': '62704',
  });
});

const wrongNumber = {
  type: 'card_error',
  code: 'incorrect_number',
  message: 'Your card number is incorrect.',
};
const notAllowed = { type: 'invalid_request_error', message: 'Don’t send 4242424242424242 here.' };

test.each([
  ['a wrong number', wrongNumber, 'incorrect_number', 'Your card number is incorrect.'],
  ['an account that may not do this', notAllowed, undefined, undefined],
])('says why a card is refused: %s', async (_name, error, code, message) => {
  answer(402, { error });
  await expect(stripeTokens.tokenizeCard(card)).rejects.toMatchObject({
    userInfo: { [CARD_ERROR_CODE]: code, [CARD_ERROR_MESSAGE]: message },
  });
});

const makers = [
  ['card', () => stripeTokens.tokenizeCard(card)],
  ['bank account', () => stripeTokens.tokenizeBankAccount(account)],
  ['identity', () => stripeTokens.tokenizeKYC(identity)],
] as const;

test.each(makers)('reports nothing of a %s that it was given', async (_name, make) => {
  const failures: unknown[] = [];
  answer(400, { error: { ...notAllowed, message: JSON.stringify([card, account, identity]) } });
  await make().catch((error) => failures.push(error));
  request.mockRejectedValue(new TypeError('Network request failed'));
  await make().catch((error) => failures.push(error));
  expect(failures).toHaveLength(2);
  const told = failures.map((error) => JSON.stringify([String(error), error])).join();
  expect(told).not.toMatch(/4242|6789|Ann|Main/);
});

test('lets the flow know that an identity was refused', async () => {
  answer(400, { error: notAllowed });
  await expect(stripeTokens.tokenizeKYC(identity)).rejects.toMatchObject({ code: IDENTITY_ERROR_CODE });
});
