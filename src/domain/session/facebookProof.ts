import { OS } from '@/platform/os';

/** Facebook's token is of another kind on iPhones. */
export const facebookProof = (token: string) =>
  OS === 'ios' ? { oidcToken: token } : { accessToken: token };
