import { readJson } from '../../http/readJson';
import { text } from '../../http/respond';
import type { Route } from '../../module';

const COOKIE = /^[\w-]+=[^;\s]*(; (Path=\/|Expires=[\w ,:]+|Secure|HttpOnly))*$/;

/** In a browser the app can't write the cookies of its web pages itself; it asks their server to. */
export const cookieRoute: Route = {
  method: 'POST',
  path: '/cookies',
  handle: async (request) => {
    const { cookie } = await readJson(request);
    if (typeof cookie !== 'string' || !COOKIE.test(cookie)) return text("This isn't a cookie.", 400);
    return new Response(null, { status: 204, headers: { 'set-cookie': `${cookie}; SameSite=Lax` } });
  },
};
