import { OS } from '@/platform/device/os';

/** Facebook's token is of another kind on iPhones. */
export const facebookProof = (token: string) =>
  OS === 'ios' ? { oidcToken: token } : { accessToken: token };
