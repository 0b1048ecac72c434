import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { Config } from '@/platform/bundle/buildConfig';
import { OS } from '@/platform/device/os';
import { browserTab } from '@/platform/other-apps/browserTab';
import { linking } from '@/platform/other-apps/linking';
import { links } from '@/platform/services/links';
import { getHostName } from '../url/domains';
import { LDUrlUtilities } from '../url/LDUrlUtilities';
import { isOwnHost } from './webAddresses';

/** Whether the link service made the address. Its short domain is also a plain website, so there it takes a path. */
export function isBranchLink(url: string): boolean {
  const { hostname, pathname } = LDUrlUtilities.urlFromString(url);
  if (!hostname) return false;
  if (hostname === Config.BRANCH_SHORT_DOMAIN) return pathname !== '';
  return [
    Config.BRANCH_PRIMARY_LINK,
    Config.BRANCH_ALTERNATE_LINK,
    Config.BRANCH_CTD_1,
    Config.BRANCH_CTD_2,
  ].includes(hostname);
}

/** Opens an address outside the app; a link of the link service leads back into it. */
export async function openExternalUrl(url: string): Promise<void> {
  const logFailure = (error: unknown) => LdAnalyticsDebug.logJSError(error, `Error opening link ${url}`);
  try {
    if (isBranchLink(url)) await links.openLink(url);
    // Android would hand the website's own pages back to this app, without end. The tab settles only when it is closed.
    else if (OS === 'android' && isOwnHost(getHostName(url))) browserTab.open(url).catch(logFailure);
    else if (await linking.canOpen(url)) await linking.open(url);
  } catch (error) {
    logFailure(error);
  }
}
