import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const LENGTH = 32;

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}.${scryptSync(password, salt, LENGTH).toString('hex')}`;
}

/** Takes as long for an unknown account as for a known one, so that the time tells nobody who has an account. */
export function isPassword(password: string, hash = NOBODYS): boolean {
  const [salt = '', expected = ''] = hash.split('.');
  const given = scryptSync(password, Buffer.from(salt, 'hex'), LENGTH);
  return timingSafeEqual(given, Buffer.from(expected, 'hex'));
}

const NOBODYS = `${randomBytes(16).toString('hex')}.${randomBytes(LENGTH).toString('hex')}`;
