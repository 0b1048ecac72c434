import branch, { type BranchSubscriptionEvent } from 'react-native-branch';
import { createListeners } from '../../createListeners';
import { linking } from '../../other-apps/linking';
import type { LinkService } from '../links';

/** The app's first screen waits no longer than a second. */
const PATIENCE_MS = 900;

const arrivals = createListeners<[url: string]>();
let isListening = false;
let hasAnswered = false;
/** Keeps the link that started the app from its listeners, for as long as the first screen waits for it. */
let takeLaunchLink: ((url: string | null) => void) | undefined;

/** Branch tells of all links and of starts without any. Only its own lead where the operating system can't tell. */
function findPage({ error, params }: BranchSubscriptionEvent): string | null {
  if (error || !params?.['+clicked_branch_link']) return null;
  const { $deeplink_path: path, $canonical_url: address } = params;
  if (typeof path === 'string' && path) return /^\w+:/.test(path) ? path : path.replace(/^\/*/, '/');
  return typeof address === 'string' && address ? address : null;
}

function listen() {
  if (isListening) return;
  isListening = true;
  // Links need to find their page, and nobody's advertising id. It has to be said before Branch's first request, for
  // which native/withBranchSettings.js makes it wait until somebody subscribes.
  branch.setConsumerProtectionAttributionLevel('REDUCED');
  branch.subscribe((event) => {
    hasAnswered = true;
    const page = findPage(event);
    if (takeLaunchLink) takeLaunchLink(page);
    else if (page) arrivals.tell(page);
  });
}

const isTextEntry = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';

/** Branch's short links. */
export const branchLinks: LinkService = {
  async createShortLink(url, desktopUrl, fallbackUrl, data) {
    const page = await branch.createBranchUniversalObject(url, {});
    const texts = Object.fromEntries(
      Object.entries({
        ...Object(data),
        $deeplink_path: url,
        $desktop_url: desktopUrl,
        $fallback_url: fallbackUrl,
      }).filter(isTextEntry),
    );
    const link = await page.generateShortUrl({ feature: 'share', channel: 'app' }, texts);
    return link.url;
  },

  async getLaunchLink() {
    listen();
    const opened = await linking.getInitialUrl();
    if (hasAnswered || !opened) return null;
    return new Promise((resolve) => {
      takeLaunchLink = (url) => {
        takeLaunchLink = undefined;
        resolve(url);
      };
      setTimeout(() => takeLaunchLink?.(null), PATIENCE_MS);
    });
  },

  openLink: async (url) => branch.openURL(url),

  onLink(listener) {
    listen();
    return arrivals.add(listener);
  },

  getLatestReferringParams: async () => ({ ...(await branch.getLatestReferringParams()) }),
};
