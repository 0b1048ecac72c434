import { LDNavigation } from './LDNavigation';
import { isOwnHost } from './links/webAddresses';
import { OpenURL } from './OpenURL';
import { getHostName } from './url/domains';

type OpenLinkOptions = {
  /** Where pages of other sites open: inside the app or in the browser. */
  otherSites?: 'webView' | 'browser';
  title?: string;
};

/**
 * Opens an address that somebody else wrote: in a message, an ad, an answer of the server. Only pages, mail addresses
 * and phone numbers open; answers whether it was one.
 */
export function openLink(address: string, { otherSites = 'webView', title }: OpenLinkOptions = {}): boolean {
  const text = address.trim();
  if (/^(mailto|tel):/i.test(text)) {
    OpenURL.openContact(text);
    return true;
  }
  const hostname = getHostName(text);
  const page = text.includes('://') ? text : `https://${text}`;
  if (!hostname || !/^https?:/i.test(page)) return false;

  if (isOwnHost(hostname)) LDNavigation.navigateToActionPath(page, { webViewFallbackProps: { title } });
  else {
    const securePage = page.replace(/^http:/i, 'https:');
    if (otherSites === 'browser') LDNavigation.openExternalUrl(securePage);
    else LDNavigation.navigateToActionPath(securePage, { webViewFallbackProps: { title } });
  }
  return true;
}
