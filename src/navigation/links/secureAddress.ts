import { getHostName } from '../url/domains';
import { isOwnHost } from './webAddresses';

/** A partner's address as it may be asked for: over https alone, unless it is the app's own backend. */
export function secureAddress(address: string | null | undefined): string | undefined {
  const hostname = getHostName(address ?? '');
  if (!address || !hostname || !/^https?:/i.test(address)) return undefined;
  return isOwnHost(hostname) ? address : address.replace(/^http:/i, 'https:');
}
