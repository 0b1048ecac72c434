import { createHmac, timingSafeEqual } from 'node:crypto';

export function sign(text: string, key: Buffer): string {
  return createHmac('sha256', key).update(text).digest('base64url');
}

export const isSignatureOf = (text: string, signature: string, key: Buffer) =>
  isSameSecret(sign(text, key), signature);

/** Takes the same time wherever the two differ, so that a secret can't be guessed letter by letter. */
export function isSameSecret(secret: string, given: string): boolean {
  const [expected, candidate] = [Buffer.from(secret), Buffer.from(given)];
  return expected.length === candidate.length && timingSafeEqual(expected, candidate);
}
