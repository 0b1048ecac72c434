import { CryptoDigestAlgorithm, digestStringAsync, randomUUID as uuid } from 'expo-crypto';

export const randomUUID = (): string => uuid();

/** In hexadecimal digits. */
export const sha256 = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
