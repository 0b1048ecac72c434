import { createPlatformPayToken, initStripe, isPlatformPaySupported } from '@stripe/stripe-react-native';
import type { stripeWallets } from './stripeWallets';

jest.mock('@stripe/stripe-react-native', () => ({
  createPlatformPayToken: jest.fn(),
  initStripe: jest.fn(),
  isPlatformPaySupported: jest.fn(),
  PlatformPay: { PaymentType: { Immediate: 'Immediate' } },
  PlatformPayError: { Canceled: 'Canceled' },
}));

const mockConfig: Record<string, string> = {};
jest.mock('../../bundle/buildConfig', () => ({ Config: mockConfig }));

const answers = jest.mocked(createPlatformPayToken);

const summary = {
  subTotal: { name: 'Item price', value: '60.00' },
  fees: [
    { name: 'Shipping', value: '9.10' },
    { name: 'Gift', value: null },
  ],
  total: { name: 'Ann (via Lindora)', value: '69.10' },
};

let wallets: typeof stripeWallets;

beforeEach(() => {
  Object.assign(mockConfig, { STRIPE_PUBLISHABLE_KEY: 'pk_test_1', APPLE_PAY_MERCHANT_ID: 'merchant.test' });
  jest.mocked(initStripe).mockResolvedValue();
  jest.mocked(isPlatformPaySupported).mockResolvedValue(true);
  jest.isolateModules(() => {
    wallets = require('./stripeWallets').stripeWallets;
  });
});

test.each([
  ['googlePay', true],
  ['applePay', true],
  ['samsungPay', false],
] as const)('says whether %s can pay: %s', async (name, canPay) => {
  expect(await wallets.canPay(name)).toBe(canPay);
  jest.mocked(isPlatformPaySupported).mockResolvedValue(false);
  expect(await wallets.canPay(name)).toBe(false);
});

test('opens a sheet that names what is paid, and answers its proof', async () => {
  answers.mockResolvedValue({ token: { id: 'tok_1' } } as never);
  expect(await wallets.pay('applePay', summary)).toBe('tok_1');
  expect(answers).toHaveBeenCalledWith({
    applePay: {
      merchantCountryCode: 'US',
      currencyCode: 'USD',
      cartItems: [
        { paymentType: 'Immediate', label: 'Item price', amount: '60.00' },
        { paymentType: 'Immediate', label: 'Shipping', amount: '9.10' },
        { paymentType: 'Immediate', label: 'Ann (via Lindora)', amount: '69.10' },
      ],
    },
    googlePay: { merchantCountryCode: 'US', currencyCode: 'USD', testEnv: true, amount: 6910 },
  });
});

test('tells who closes the sheet from who could not pay', async () => {
  answers.mockResolvedValue({ error: { code: 'Canceled' } } as never);
  await expect(wallets.pay('googlePay', summary)).rejects.toMatchObject({ name: 'WalletClosedError' });
  answers.mockResolvedValue({ error: { code: 'Failed', message: 'of 4242' } } as never);
  await expect(wallets.pay('googlePay', summary)).rejects.toThrow('could not pay: Failed');
});

test('gets ready again after a failure', async () => {
  jest.mocked(initStripe).mockRejectedValueOnce(new Error('No connection'));
  await expect(wallets.canPay('googlePay')).rejects.toThrow('No connection');
  expect(await wallets.canPay('googlePay')).toBe(true);
});
