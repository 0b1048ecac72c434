export type QueryParams = Record<string, string>;

/** A parsed address. Made with regular expressions because app schemes need a host that may be empty. */
export type LDUrl = {
  /** The scheme in small letters, followed by ":"; empty for a plain path. */
  protocol: string;
  /** Without user name and port, in small letters. */
  hostname: string;
  /** Begins with "/" unless it is empty. */
  pathname: string;
  queryParams: QueryParams;
};

// A backslash ends the host, as it does for browsers; otherwise "https://else.where\@our.host" passes for ours.
const URL_PARTS = /^(?:([a-z][a-z\d+.-]*:)\/\/([^/?#\\]*))?([^?#]*)(?:\?([^#]*))?/i;

function urlFromString(text?: string | null): LDUrl {
  const [, protocol = '', authority = '', path = '', query = ''] = URL_PARTS.exec(text?.trim() ?? '') ?? [];
  return {
    protocol: protocol.toLowerCase(),
    hostname: authority.replace(/^.*@/, '').replace(/:\d*$/, '').toLowerCase(),
    pathname: path && !path.startsWith('/') ? `/${path}` : path,
    queryParams: parseQuery(query),
  };
}

/** Adds the parameters to the text's own query; a parameter that is there already is replaced. */
function appendQueryParams(text: string, params: QueryParamValues): string {
  const [address = '', fragment] = text.split('#', 2);
  const [path = '', query = ''] = splitOnce(address, '?');
  const merged = formatQuery({ ...parseQuery(query), ...params });
  return `${path}${merged && `?${merged}`}${fragment === undefined ? '' : `#${fragment}`}`;
}

export const LDUrlUtilities = { urlFromString, appendQueryParams };

export type QueryParamValues = Record<string, string | number | boolean | null | undefined>;

export function parseQuery(query: string): QueryParams {
  const pairs = query
    .split('&')
    .filter(Boolean)
    .map((pair) => splitOnce(pair, '=').map((part) => decode(part.replace(/\+/g, ' '))));
  return Object.fromEntries(pairs.map(([key = '', value = '']) => [key, value]));
}

/** Parameters without a value are left out. */
export function formatQuery(params: QueryParamValues): string {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

/** Text that isn't validly encoded stays as it came: an address from outside must not throw. */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function splitOnce(text: string, separator: string): string[] {
  const at = text.indexOf(separator);
  return at < 0 ? [text] : [text.slice(0, at), text.slice(at + 1)];
}
