import { getWebsiteUrl } from '@/config/environment';
import { loadEnvironment } from '@/state/environment';
import { getLdWebHeaders } from '@/state/headers/getLdWebHeaders';
import { internalLindoraHostNames } from './internalHosts';

/** Companies that sign people in, guard pages or answer questions for the marketplace. */
const partners = ['single-sign-on.test', 'access-gateway.test', 'help-desk.test'];

/** Domains whose pages stay in the app's older web view; all others open outside. */
export const WEBVIEW_WHITELIST: readonly string[] = [...internalLindoraHostNames, ...partners];

/** Hosts that never receive the app's request headers, though their pages may be shown. */
export const WEBVIEW_HOSTNAME_REQUEST_HEADER_BLACKLIST: readonly string[] = [
  'help.lindora.test',
  'identity-check.test',
  'business.lindora.test',
];

/** For the older web view. The headers carry the session: they belong on https and on the marketplace's own domains. */
export const getWebviewProps = (uri: string, title?: string) => ({
  title,
  source: { uri },
  requestHeaders: getLdWebHeaders(),
  baseUrl: getWebsiteUrl(loadEnvironment()),
  hostNameRequestHeaderBlackList: WEBVIEW_HOSTNAME_REQUEST_HEADER_BLACKLIST,
  urlWhitelist: WEBVIEW_WHITELIST,
});
