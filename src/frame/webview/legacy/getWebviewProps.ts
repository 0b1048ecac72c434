import { getWebsiteUrl } from '@/config/environment';
import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import { getDomain, getHostName } from '@/navigation/url/domains';
import { internalLindoraHostNames } from '@/navigation/url/internalHosts';
import { Config } from '@/platform/bundle/buildConfig';
import { loadEnvironment } from '@/state/environment';
import { getLdWebHeaders } from '@/state/headers/getLdWebHeaders';

const partnerSites = [Config.BUSINESS_WEBSITE, Config.MOTORS_WEBSITE].filter((site) => site !== undefined);

/** Domains whose pages the view shows itself. Links to all others open outside the app. */
export const WEBVIEW_WHITELIST: readonly string[] = [
  ...new Set([...internalLindoraHostNames, ...partnerSites.flatMap((site) => getDomain(site) ?? [])]),
];

/** Hosts on the marketplace's domains that others run. They never get the app's headers, which carry the session. */
export const WEBVIEW_HOSTNAME_REQUEST_HEADER_BLACKLIST: readonly string[] = [
  ...internalLindoraHostNames.map((domain) => `help.${domain}`),
  ...partnerSites.map(getHostName),
];

export interface LDWebViewProps {
  source: { uri: string };
  title?: string;
  /** The website whose session the pages share. */
  baseUrl: string;
  requestHeaders?: HeaderMap;
  hostNameRequestHeaderBlackList?: readonly string[];
  /** Without it only pages of `baseUrl` are shown. */
  urlWhitelist?: readonly string[];
}

/** Web view of a page of the marketplace, with the headers as they are now. */
export const getWebviewProps = async (uri: string, title?: string): Promise<LDWebViewProps> => ({
  title,
  source: { uri },
  requestHeaders: getLdWebHeaders(),
  baseUrl: getWebsiteUrl(loadEnvironment()),
  hostNameRequestHeaderBlackList: WEBVIEW_HOSTNAME_REQUEST_HEADER_BLACKLIST,
  urlWhitelist: WEBVIEW_WHITELIST,
});
