import { randomBytes } from 'node:crypto';
import { worldState } from '../world';

interface MailLink {
  /** The address that it belongs to: "confirm-email". */
  page: string;
  userId: number;
  /** What waits for the link to be opened, if anything does. */
  challengeId?: string;
}

const LIFETIME = 24 * 3_600_000;

/** The links in mails. Each works once, and for a day. */
export const mailLinks = worldState(({ clock }) => {
  const links = new Map<string, MailLink & { ends: number }>();
  const find = (page: string, token: string): MailLink | undefined => {
    const link = links.get(token);
    return link?.page === page && link.ends > clock.now() ? link : undefined;
  };
  return {
    /** Answers the link's path. */
    create(link: MailLink): string {
      const token = randomBytes(24).toString('base64url');
      links.set(token, { ...link, ends: clock.now() + LIFETIME });
      return `/${link.page}/${token}`;
    },
    /** For a page that asks something before it uses the link. */
    isOpen: (page: string, token: string) => find(page, token) !== undefined,
    use(page: string, token: string): MailLink | undefined {
      const link = find(page, token);
      links.delete(token);
      return link;
    },
  };
});
