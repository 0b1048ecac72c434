import { randomBytes } from 'node:crypto';
import { refusal } from '../errors';
import { worldState } from '../world';

interface MailLink {
  /** The page that the link opens: "confirm-email". */
  page: string;
  userId: number;
  /** What waits for the link to be opened, if anything does. */
  challengeId?: string;
  /** The address that counts once the link is opened. */
  email?: string;
}

interface SentLink extends MailLink {
  ends: number;
  isUsed?: true;
}

const LIFETIME = 24 * 3_600_000;
const REPEATED_WITHIN = 10 * 60_000;

const sentLinks = worldState(() => new Map<string, SentLink>(), 'mailLinks');

/** The links in mails. Each works once, and for a day. */
export const mailLinks = worldState((world) => {
  const { clock } = world;
  const links = sentLinks(world);
  const find = (page: string, token: string) => {
    const link = links.get(token);
    return link?.page === page && link.ends > clock.now() ? link : undefined;
  };
  const read = (page: string, token: string): MailLink => {
    const link = find(page, token);
    if (link && !link.isUsed) return link;
    throw refusal({
      code: 'EXPIRED_LINK',
      title: 'This link no longer works',
      message: 'It was used before or is too old. Please ask for a new one in the app.',
      status: 410,
    });
  };
  return {
    /** Answers the link's path. */
    create(link: MailLink): string {
      const token = randomBytes(24).toString('base64url');
      links.set(token, { ...link, ends: clock.now() + LIFETIME });
      return `/${link.page}/${token}`;
    },
    /** Withdraws links that a newer one replaces. */
    withdraw(page: string, userId: number) {
      for (const [token, link] of links) {
        if (link.page === page && link.userId === userId) links.delete(token);
      }
    },
    /** Reads a link without using it, for a page that asks something first. */
    read,
    use(page: string, token: string): MailLink {
      const link = read(page, token);
      links.set(token, { ...link, isUsed: true, ends: clock.now() + REPEATED_WITHIN });
      return link;
    },
    /** A link that was used a moment ago: the answer may have got lost. */
    findUsed(page: string, token: string): MailLink | undefined {
      const link = find(page, token);
      return link?.isUsed && link;
    },
  };
});
