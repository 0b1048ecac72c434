import { clearRecordedCalls, record, recordedCalls } from './recorder';

beforeEach(clearRecordedCalls);

const detailsOf = (details: unknown) => {
  record('test', 'call', details);
  return recordedCalls().at(-1)?.details;
};

test.each([
  [
    { password: 'hunter2', newPassword: 'x' },
    { password: '[hidden]', newPassword: '[hidden]' },
  ],
  [
    { auth: { jwtToken: 'abc', refresh_token: 'def' } },
    { auth: { jwtToken: '[hidden]', refresh_token: '[hidden]' } },
  ],
  [
    { code: '123456', mfaCode: '654321', otp: '1' },
    { code: '[hidden]', mfaCode: '[hidden]', otp: '[hidden]' },
  ],
  [{ headers: { Authorization: 'Bearer abc.def' } }, { headers: { Authorization: '[hidden]' } }],
  [['Sent Bearer abc.def'], ['Sent Bearer [hidden]']],
  ['https://x.test/reset?token=abc&page=2', 'https://x.test/reset?token=[hidden]&page=2'],
  ['https://x.test/uploads/7?ticket=abc', 'https://x.test/uploads/7?ticket=[hidden]'],
  [
    'https://x.test/reset-password/sZk3_Q-x0aPv81Lm2cTq?lang=en',
    'https://x.test/reset-password/[hidden]?lang=en',
  ],
  [
    { cardNumber: '1', account_number: '2', ssn_last_4: '3', ssnLast4: '4' },
    {
      cardNumber: '[hidden]',
      account_number: '[hidden]',
      ssn_last_4: '[hidden]',
      ssnLast4: '[hidden]',
    },
  ],
  ['Card 4242 4242 4242 4242 or 378282246310005 of 078-05-1120', 'Card [hidden] or [hidden] of [hidden]'],
  [new Error('Refused eyJhbGciOi.eyJzdWIi.c2ln'), 'Error: Refused [hidden]'],
])('hides secrets of %j', (given, kept) => {
  expect(detailsOf(given)).toEqual(kept);
});

test('keeps what only looks like a secret', () => {
  const harmless = {
    error_code: 'GONE',
    extensions: { code: 'MFA_REQUIRED' },
    refusal: { code: 1020 },
    zipCode: '98004',
    countryCode: 'US',
    hasToken: true,
    spinning: 'no',
    phone: '206-555-0142',
    order: '0b1c7d2e-0000-4000-8000-000000000001',
    at: '1766549999000',
  };
  expect(detailsOf(harmless)).toEqual(harmless);
});

test('takes anything, also what refers to itself', () => {
  const circular: Record<string, unknown> = { name: 'a' };
  circular.self = circular;
  expect(() => record('test', 'call', circular)).not.toThrow();
  expect(() => JSON.stringify(recordedCalls())).not.toThrow();
});

test('keeps the latest calls only', () => {
  for (let index = 0; index < 600; index += 1) record('test', `call ${index}`);
  expect(recordedCalls()).toHaveLength(500);
  expect(recordedCalls().at(-1)?.operation).toBe('call 599');
});
