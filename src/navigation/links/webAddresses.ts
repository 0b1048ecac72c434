import { APP_AUTHORITY, getWebsiteUrl } from '@/config/environment';
import { Config } from '@/platform/bundle/buildConfig';
import { loadEnvironment } from '@/state/environment';
import type { WebPage } from '../router/types';
import { getHostName } from '../url/domains';
import { type LDUrl, LDUrlUtilities } from '../url/LDUrlUtilities';
import { Url } from '../url/Url';

const withoutWww = (host: string) => host.replace(/^www\./, '');

const isClickThroughHost = (host: string) =>
  host !== '' && (host === Config.BRANCH_CTD_1 || host === Config.BRANCH_CTD_2);

/** Whether a host's paths are the app's own. Its help and business pages have hosts and paths of their own. */
export function isOwnHost(hostname: string): boolean {
  const ownHosts = [getHostName(getWebsiteUrl(loadEnvironment())), ...APP_AUTHORITY];
  return isClickThroughHost(hostname) || ownHosts.some((host) => withoutWww(host) === withoutWww(hostname));
}

export const isForeignWebAddress = ({ protocol, hostname }: LDUrl): boolean =>
  /^https?:$/.test(protocol) && !isOwnHost(hostname);

/** The path that an address of the website stands for; nothing for other sites. */
export function getOwnPath(address: string): string | undefined {
  const { hostname, pathname, queryParams } = LDUrlUtilities.urlFromString(address);
  return isOwnHost(hostname) ? Url.create(pathname || '/', queryParams) : undefined;
}

/** The website's page for a path that no screen shows. */
export function websiteFallback({ hostname, pathname, queryParams }: LDUrl): WebPage {
  const base = isClickThroughHost(hostname) ? `https://${hostname}` : getWebsiteUrl(loadEnvironment());
  const uri = LDUrlUtilities.appendQueryParams(`${base}${pathname}`, { ...queryParams, flavour: 'app' });
  return { source: { uri } };
}
