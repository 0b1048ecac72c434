import { OS } from '@/platform/device/os';

export type ProviderKey = 'Facebook' | 'Google' | 'Apple' | 'Email';

const orders: Record<typeof OS, readonly ProviderKey[]> = {
  android: ['Google', 'Facebook', 'Apple', 'Email'],
  ios: ['Facebook', 'Google', 'Apple', 'Email'],
};

/** Order of the sign-in providers: the one that most people of a platform have an account for comes first. */
export const getPlatformOrder = () => orders[OS];
