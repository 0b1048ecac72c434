import { ownAddress } from '../ownAddress';
import { record } from './recorder';

type LinkData = Record<string, unknown>;

/** Short links that lead into the app, and to its pages elsewhere. No service is connected in this build. */
export const links = {
  /** The address to share for a page of the app. Without the service it is this page's, or the website's. */
  createShortLink: async (
    url: string,
    desktopUrl?: string,
    fallbackUrl?: string,
    data?: unknown,
  ): Promise<string> => {
    record('links', 'createShortLink', { url, desktopUrl, fallbackUrl, data });
    if (/^https?:/.test(url)) return url;
    return ownAddress ? ownAddress + url : (desktopUrl ?? fallbackUrl ?? url);
  },
  /** The short link that started the app, or null. */
  getLaunchLink: async (): Promise<string | null> => null,
  /** Opens a short link in the app itself. */
  openLink: async (url: string): Promise<void> => record('links', 'openLink', { url }),
  onLink:
    (_listener: (url: string) => void): (() => void) =>
    () =>
      undefined,
  /** What the last link carried, such as "gbraid". */
  getLatestReferringParams: async (): Promise<LinkData> => ({}),
};
