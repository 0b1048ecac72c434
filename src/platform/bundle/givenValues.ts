import Constants from 'expo-constants';
import { OS } from '../device/os';

/** An Android emulator takes "localhost" for itself, and knows its computer by this address. */
const fromEmulator = (address: unknown) =>
  OS === 'android' && typeof address === 'string' ? address.replace('//localhost', '//10.0.2.2') : address;

const { LOCAL_BACKEND_URL, LOCAL_STAGING_URL, ...values } = Constants.expoConfig?.extra ?? {};

export const givenValues: Record<string, unknown> = {
  ...values,
  LOCAL_BACKEND_URL: fromEmulator(LOCAL_BACKEND_URL),
  LOCAL_STAGING_URL: fromEmulator(LOCAL_STAGING_URL),
};
