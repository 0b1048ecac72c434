import { LDUrlUtilities } from './LDUrlUtilities';

const HAS_AUTHORITY = /^[a-z][a-z\d+.-]*:\/\//i;
/** "about:blank" or "data:..."; "localhost:4000" is a host with its port. */
const IS_OPAQUE = /^[a-z][a-z\d+.-]*:(?!\d)/i;

/** The host that an address names; empty for an address that has none, such as "about:blank". */
export function getHostName(address: string): string {
  if (HAS_AUTHORITY.test(address)) return LDUrlUtilities.urlFromString(address).hostname;
  return IS_OPAQUE.test(address) ? '' : LDUrlUtilities.urlFromString(`https://${address}`).hostname;
}

/** The registrable domain: "www.lindora.test" gives "lindora.test". Numeric and one-word hosts are their own. */
export function getDomain(address: string): string | undefined {
  const host = getHostName(address);
  const isNumeric = /^[\d.]+$|^\[/.test(host);
  return (isNumeric ? host : host.split('.').slice(-2).join('.')) || undefined;
}
