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
