import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const LENGTH = 32;

/** Password hashing takes up to a tenth of a second, in which the server answers others. */
const derive = promisify<string, Buffer, number, Buffer>(scrypt);

const toHash = (salt: Buffer, key: Buffer) => `${salt.toString('hex')}.${key.toString('hex')}`;

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return toHash(salt, await derive(password, salt, LENGTH));
}

/** Hashes the password of a seed at once, as seeds are there before anybody asks. */
export function hashSeededPassword(password: string): string {
  const salt = randomBytes(16);
  return toHash(salt, scryptSync(password, salt, LENGTH));
}

/** Takes as long for an unknown account as for a known one, so that the time tells nobody who has an account. */
export async function isPassword(password: string, hash = NOBODYS): Promise<boolean> {
  const [salt = '', expected = ''] = hash.split('.');
  const given = await derive(password, Buffer.from(salt, 'hex'), LENGTH);
  return timingSafeEqual(given, Buffer.from(expected, 'hex'));
}

const NOBODYS = toHash(randomBytes(16), randomBytes(LENGTH));
