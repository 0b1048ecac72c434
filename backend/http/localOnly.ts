/** Names of this machine, and the one by which an Android emulator reaches its host. */
const LOCAL_HOSTS = new Set(['localhost', '127.0.0.1', '[::1]', '10.0.2.2', process.env.BACKEND_HOST]);

/**
 * A page of any website can send requests to this machine. Only pages that this machine serves itself may use the
 * backend, and only under a name of this machine: a foreign name can be pointed here by its owner.
 */
export const isLocalCall = (address: string, origin: string | null | undefined) =>
  isLocalAddress(address) && isLocalAddress(origin ?? address);

function isLocalAddress(address: string): boolean {
  return URL.canParse(address) && LOCAL_HOSTS.has(new URL(address).hostname);
}

/** The app's pages come from another port: the browser wants every name answered, and takes no "*" with credentials. */
export function crossOriginHeaders(request: Request): Record<string, string> {
  const origin = request.headers.get('origin');
  // `vary` keeps scripts from getting a cached picture that a page has shown, which lacks the headers below.
  if (!origin) return { vary: 'origin' };
  return {
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-methods': 'GET, POST, PUT',
    'access-control-allow-headers': request.headers.get('access-control-request-headers') ?? '',
    'access-control-max-age': '600',
    vary: 'origin, access-control-request-headers',
  };
}
