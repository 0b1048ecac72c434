import { ownAddress } from '../bundle/ownAddress';
import { withinTime } from '../withinTime';
import { phoneServices } from './phoneServices';
import { record } from './recorder';

export type LinkData = Record<string, unknown>;

export interface LinkService {
  /** The address to share for a page of the app. */
  createShortLink(url: string, desktopUrl?: string, fallbackUrl?: string, data?: unknown): Promise<string>;
  /** The page that the short link leads to which started the app, or null. */
  getLaunchLink(): Promise<string | null>;
  /** Opens a short link in the app itself. */
  openLink(url: string): Promise<void>;
  /** Tells the pages of short links that are opened while the app runs. */
  onLink(listener: (url: string) => void): () => void;
  /** What the last link carried, such as "gbraid". */
  getLatestReferringParams(): Promise<LinkData>;
}

const connected = phoneServices.links;

/** How long somebody who shares a page waits for its short link. */
const PATIENCE_MS = 5000;

/** Without a short link a page is shared by its own address, or the website's. */
function findAddress(url: string, desktopUrl?: string, fallbackUrl?: string) {
  if (/^https?:/.test(url)) return url;
  return ownAddress ? ownAddress + url : (desktopUrl ?? fallbackUrl ?? url);
}

/** Short links that lead into the app, and to its pages elsewhere. */
export const links: LinkService & { isConnected: boolean } = {
  /** Whether short links lead anywhere. What the operating system tells of them is then of no use. */
  isConnected: Boolean(connected),
  ...(connected ?? {
    getLaunchLink: async () => null,
    openLink: async (url) => record('links', 'openLink', { url }),
    onLink: () => () => undefined,
    getLatestReferringParams: async () => ({}),
  }),
  createShortLink: async (url, desktopUrl, fallbackUrl, data) => {
    const address = findAddress(url, desktopUrl, fallbackUrl);
    if (connected) {
      const link = connected.createShortLink(url, desktopUrl, fallbackUrl, data);
      return withinTime(link, PATIENCE_MS).catch(() => address);
    }
    record('links', 'createShortLink', { url, desktopUrl, fallbackUrl, data });
    return address;
  },
};
