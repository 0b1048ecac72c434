import type { RequestContext } from '../context';
import { unauthenticated } from '../errors';
import type { Person } from '../people/person';

/** Who reads a page of the website inside the app, which hands its session over in a cookie. */
export function findPageCaller(
  { headers }: Request,
  { world, sessions }: RequestContext,
): Person | undefined {
  const jwtToken = /(?:^|; )jwt_token=([^;]+)/.exec(headers.get('cookie') ?? '')?.[1];
  const session = jwtToken && sessions.verify(jwtToken);
  const person = session ? world.people.find(session.userId) : undefined;
  return person?.state === 'active' ? person : undefined;
}

export function requirePageCaller(request: Request, context: RequestContext): Person {
  const person = findPageCaller(request, context);
  if (!person) throw unauthenticated();
  return person;
}
