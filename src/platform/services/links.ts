import { ownAddress } from '../ownAddress';
import { connectionTo } from './connectionTo';
import { lateService, stopLater } from './lateService';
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

/** Without the service the link to a page is its own address, or the website's. */
const ownLinks: Omit<LinkService, 'onLink'> = {
  createShortLink: async (url, desktopUrl, fallbackUrl, data) => {
    record('links', 'createShortLink', { url, desktopUrl, fallbackUrl, data });
    if (/^https?:/.test(url)) return url;
    return ownAddress ? ownAddress + url : (desktopUrl ?? fallbackUrl ?? url);
  },
  getLaunchLink: async () => null,
  openLink: async (url) => record('links', 'openLink', { url }),
  getLatestReferringParams: async () => ({}),
};

const load = async () => (await import('./vendors/branchLinks')).branchLinks;
const isConnected = connectionTo('branch') === 'vendor';
const service = isConnected ? lateService(load) : ownLinks;

/** Short links that lead into the app, and to its pages elsewhere. */
export const links = {
  /** Whether short links lead anywhere. What the operating system tells of them is then of no use. */
  isConnected,
  createShortLink: service.createShortLink,
  getLaunchLink: service.getLaunchLink,
  openLink: service.openLink,
  onLink: (listener) =>
    isConnected ? stopLater(load().then(({ onLink }) => onLink(listener))) : () => undefined,
  getLatestReferringParams: service.getLatestReferringParams,
} satisfies LinkService & { isConnected: boolean };
