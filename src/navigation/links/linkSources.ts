import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { linking } from '@/platform/other-apps/linking';
import { pushNotifications } from '@/platform/other-apps/pushNotifications';
import { links } from '@/platform/services/links';
import { marketing } from '@/platform/services/marketing';
import { withinTime } from '@/platform/withinTime';
import { isBranchLink } from './openExternalUrl';

/** Links of the link service aren't pages: only the service knows where they lead, and tells it itself. */
const isPage = (url: string | null) => !(url && links.isConnected && isBranchLink(url));

type LinkSource = () => Promise<string | null | undefined>;

/** Sources of the link that opened the app, the most telling first. */
const initialLinkSources: LinkSource[] = [
  marketing.getInitialLink,
  async () => pushNotifications.getLaunchNotification()?.url,
  links.getLaunchLink,
  async () => {
    const url = await linking.getInitialUrl();
    return isPage(url) ? url : null;
  },
];

/** Longest wait for a source: the app's first screen waits for it, and a service may never answer. */
const LONGEST_WAIT_MS = 1000;

export async function getInitialURL(sources = initialLinkSources): Promise<string | undefined> {
  for (const source of sources) {
    try {
      const url = await withinTime(source(), LONGEST_WAIT_MS);
      if (url) return url;
    } catch (error) {
      LdAnalyticsDebug.logJSError(error, 'A source of the initial link failed');
    }
  }
  return undefined;
}

/** Links that arrive while the app runs. */
export function subscribeToLinks(listener: (url: string) => void): () => void {
  const subscriptions = [
    linking.onUrl((url) => isPage(url) && listener(url)),
    links.onLink(listener),
    pushNotifications.onOpened(({ url }) => url && listener(url)),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
