export const HTTP = 'http://';
export const HTTPS = 'https://';

/** Completes what people type as a web address. A mere piece of the beginning is nothing yet. */
export function addWebsitePrefix(text: string | null | undefined): string {
  const address = text?.trim() ?? '';
  // Phones begin a text with a capital: "Https://".
  const start = address.toLowerCase();
  if ([HTTPS, HTTP].some((prefix) => prefix.includes(start))) return '';
  const prefix = [HTTPS, HTTP].find((one) => start.startsWith(one));
  return prefix ? prefix + address.slice(prefix.length) : HTTPS + address;
}
