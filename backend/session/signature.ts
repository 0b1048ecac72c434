import { createHmac, timingSafeEqual } from 'node:crypto';

export function sign(text: string, key: Buffer): string {
  return createHmac('sha256', key).update(text).digest('base64url');
}

export function isSignatureOf(text: string, signature: string, key: Buffer): boolean {
  const expected = Buffer.from(sign(text, key));
  const given = Buffer.from(signature);
  return given.length === expected.length && timingSafeEqual(given, expected);
}
