import { type LDUrl, LDUrlUtilities } from './LDUrlUtilities';

/** The app's own schemes: what follows the slashes is a path, though it looks like a host. */
export const LD_NAVIGATION_UNIVERSALLINK_SCHEMES = ['ldapp:', 'rivurederu:'];

/** "ldapp://item/detail/5" and "ldapp:///item/detail/5" are the same path. */
export function convertUrlStringToLDUrl(text: string): LDUrl {
  const url = LDUrlUtilities.urlFromString(text);
  if (!LD_NAVIGATION_UNIVERSALLINK_SCHEMES.includes(url.protocol)) return url;
  // A host with dots and a path below it is one of the website's.
  if (url.hostname.includes('.') && url.pathname) return url;
  const [, path = ''] = /^[^:]*:\/\/([^?#]*)/.exec(text) ?? [];
  return { ...url, hostname: '', pathname: `/${path.replace(/^\//, '')}` };
}
