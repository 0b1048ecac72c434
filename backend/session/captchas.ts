import { randomBytes } from 'node:crypto';
import { worldState } from '../world';

const LIFETIME = 2 * 60_000;

/** Tokens of the captcha page; each counts once. */
export const captchas = worldState(({ clock }) => {
  const solved = new Map<string, number>();
  return {
    create(): string {
      const token = randomBytes(24).toString('base64url');
      solved.set(token, clock.now() + LIFETIME);
      return token;
    },
    accept(token: string): boolean {
      const ends = solved.get(token) ?? 0;
      solved.delete(token);
      return ends > clock.now();
    },
  };
});
