import { Config } from '../bundle/buildConfig';
import type { Cookie } from './cookies';

/** Scripts can't write cookies that scripts can't read, so the backend sets them, and only for itself. */
const ask = async (url: string, header: string): Promise<void> => {
  const { origin } = new URL(url);
  const backend = [Config.LOCAL_BACKEND_URL, Config.LOCAL_STAGING_URL].find((known) => known === origin);
  if (!backend) throw new Error("Cookies are set for the app's own host only");
  const answer = await fetch(new URL('/cookies', backend), {
    method: 'POST',
    credentials: 'include',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ cookie: header }),
  });
  if (!answer.ok) throw new Error(`The cookie was refused with ${answer.status}`);
};

const headerOf = ({ name, value, expires, secure, httpOnly }: Cookie) =>
  [
    `${name}=${value}`,
    'Path=/',
    expires && `Expires=${new Date(expires).toUTCString()}`,
    secure && 'Secure',
    httpOnly && 'HttpOnly',
  ]
    .filter(Boolean)
    .join('; ');

export const cookies = {
  set: (url: string, cookie: Cookie): Promise<void> => ask(url, headerOf(cookie)),
  setFromResponse: ask,
  remove: (url: string, name: string): Promise<void> =>
    ask(url, headerOf({ name, value: '', expires: new Date(0).toISOString() })),
};
