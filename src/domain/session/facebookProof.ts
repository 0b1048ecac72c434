import { OS } from '@/platform/os';

/** The token that Facebook gives is of another kind on iPhones. */
export const facebookProof = (token: string) =>
  OS === 'ios' ? { oidcToken: token } : { accessToken: token };
