import { randomBytes } from 'node:crypto';
import { worldState } from '../world';

interface MailLink {
  kind: string;
  userId: number;
  ends: number;
}

const LIFETIME = 24 * 3_600_000;

/** What the links in mails lead to; each works once. */
export const mailLinks = worldState(({ clock }) => {
  const links = new Map<string, MailLink>();
  const find = (kind: string, token: string) => {
    const link = links.get(token);
    return link?.kind === kind && link.ends > clock.now() ? link : undefined;
  };
  return {
    create(kind: string, userId: number): string {
      const token = randomBytes(24).toString('base64url');
      links.set(token, { kind, userId, ends: clock.now() + LIFETIME });
      return token;
    },
    /** Whether the link would still work, for a page that asks something first. */
    isOpen: (kind: string, token: string) => find(kind, token) !== undefined,
    /** The person whom the link was sent to. */
    use(kind: string, token: string): number | undefined {
      const link = find(kind, token);
      links.delete(token);
      return link?.userId;
    },
  };
});
