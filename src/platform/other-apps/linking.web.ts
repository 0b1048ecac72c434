import { createListeners } from '../createListeners';
import { Alert } from '../screen/alert';
import { record } from '../services/recorder';
import { offerCopy } from './offerCopy';

const listeners = createListeners<[url: string]>();

/** Titles of the dialogs that stand for the phone's own apps. */
const apps: Record<string, string> = {
  'tel:': 'Call',
  'sms:': 'Send a text message',
  'mailto:': 'Write an email',
  'geo:': 'Open in maps',
};

const protocolOf = (url: string) => (URL.canParse(url) ? new URL(url).protocol : undefined);
const isPage = (protocol: string | undefined) => protocol === 'https:' || protocol === 'http:';

/** An address as people read it: a place without its coordinates, a letter with its parts in lines. */
const readable = (url: string) =>
  decodeURIComponent(url.replace(/^\w+:(0,0\?q=)?/, '').replace(/[?&](subject|body)=/g, '\n\n'));

const settings = async (page: string) => {
  record('linking', 'openSettings', { page });
  Alert.alert('Settings', `On a phone this opens the ${page} settings of the app.`);
};

/** Hands the app an address as the phone's system would; for tests and the development menu. */
export const receiveUrl = listeners.tell;

export const linking = {
  canOpen: async (url: string): Promise<boolean> => {
    const protocol = protocolOf(url);
    return isPage(protocol) || (protocol !== undefined && protocol in apps);
  },
  open: async (url: string): Promise<void> => {
    record('linking', 'open', { url });
    const protocol = protocolOf(url);
    const app = protocol && apps[protocol];
    if (app) await offerCopy(app, readable(url));
    // A phone brings the app to the front; here it starts anew at that address.
    else if (protocol === 'ldapp:') globalThis.location?.assign(url.replace(/^ldapp:\/+/, '/'));
    else if (isPage(protocol)) globalThis.open?.(url, '_blank', 'noopener');
    else throw new Error(`No app opens addresses of the kind "${protocol ?? url}"`);
  },
  getInitialUrl: async (): Promise<string | null> => globalThis.location?.href ?? null,
  noteReopening: (_link: unknown): void => undefined,
  onUrl: listeners.add,
  openAppSettings: (): Promise<void> => settings('general'),
  openNotificationSettings: (): Promise<void> => settings('notification'),
};
