import { act, waitFor } from '@testing-library/react-native';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import {
  ADD_VIRTUAL_WALLET,
  FETCH_PAYMENT_METHODS,
  REMOVE_PAYMENT_METHOD,
} from '@/graphql/generated/payments';
import * as os from '@/platform/device/os';
import { wallets } from '@/platform/services/wallets';
import { WalletListeners } from './WalletListeners';

jest.mock('@/platform/device/os', () => ({
  __esModule: true,
  ...jest.requireActual('@/platform/device/os'),
}));

const [LOADING, UNAVAILABLE, AVAILABLE] = [1, 2, 3];

let methods: { uuid: string; type: string }[] = [];

beforeEach(() => {
  methods = [{ uuid: 'card', type: 'card' }];
  server.answer(FETCH_PAYMENT_METHODS, () => ({ fetchPaymentMethods: methods }));
  server.answer(ADD_VIRTUAL_WALLET, () => {
    methods = [...methods, { uuid: `wallet-${methods.length}`, type: 'googlepaycard' }];
    return { addVirtualWallet: { uuid: 'wallet' } };
  });
  server.answer(REMOVE_PAYMENT_METHOD, ({ id }) => {
    methods = methods.filter(({ uuid }) => uuid !== id);
    return { removePaymentMethod: true };
  });
});
afterEach(() => wallets.googlePay.setState(LOADING));

const report = (...states: number[]) => act(async () => states.forEach(wallets.googlePay.setState));

test('a wallet that can pay is added once, and taken away when it no longer can', async () => {
  await openScreen(WalletListeners, { user: {} });
  expect(server.sent('FetchPaymentMethods')).toEqual([]);

  await report(AVAILABLE, AVAILABLE, LOADING);
  await waitFor(() => expect(methods).toHaveLength(2));
  await report(UNAVAILABLE);
  await waitFor(() => expect(methods).toEqual([{ uuid: 'card', type: 'card' }]));
  expect(server.sent('AddVirtualWallet').map(({ variables }) => variables)).toEqual([
    { walletType: 'google_pay' },
  ]);
  expect(server.sent('RemovePaymentMethod').map(({ variables }) => variables)).toEqual([{ id: 'wallet-1' }]);
});

test('a refused change is made up for by the next state, and nothing is changed for nobody', async () => {
  await openScreen(WalletListeners);
  await report(AVAILABLE);
  expect(server.requests).toEqual([]);

  delete server.handlers.AddVirtualWallet;
  act(() => signIn());
  await waitFor(() => expect(server.sent('AddVirtualWallet')).not.toEqual([]));
  server.answer(ADD_VIRTUAL_WALLET, { addVirtualWallet: { uuid: 'wallet' } });
  const attempts = server.sent('AddVirtualWallet').length;
  await report(AVAILABLE);
  await waitFor(() => expect(server.sent('AddVirtualWallet').length).toBeGreaterThan(attempts));
});

test('beside the local backend an iPhone keeps Apple Pay among the ways to pay', async () => {
  jest.replaceProperty(os, 'OS', 'ios');
  await openScreen(WalletListeners, { user: {} });
  await waitFor(() => expect(server.sent('AddVirtualWallet')).not.toEqual([]));
  expect(server.sent('AddVirtualWallet')[0]?.variables).toEqual({ walletType: 'apple_pay' });
  expect(server.sent('RemovePaymentMethod')).toEqual([]);
});
