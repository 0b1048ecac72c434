import { forbidden, unauthenticated } from './errors';
import type { Person } from './people/person';
import type { World } from './world';

/** What every resolver and route gets. Who is asking comes from the verified session and from nowhere else. */
export interface RequestContext {
  world: World;
  /** Absent when the request came without a session. */
  caller: Person | undefined;
  /** The caller, or a refusal that makes the app renew its session or ask for a sign-in. */
  requireUser(): Person;
  /** Ends in a refusal unless the caller is one of these people: the owner, or the members of a chat. */
  requireOneOf(...userIds: number[]): Person;
  /** "http://localhost:4000" as the caller wrote it: the start of every address in an answer. */
  origin: string;
  headers: Headers;
}

interface ContextParts {
  world: World;
  caller: Person | undefined;
  origin: string;
  headers: Headers;
}

export function createContext(parts: ContextParts): RequestContext {
  const requireUser = () => {
    if (!parts.caller) throw unauthenticated();
    return parts.caller;
  };
  return {
    ...parts,
    requireUser,
    requireOneOf: (...userIds) => {
      const caller = requireUser();
      if (!userIds.includes(caller.id)) throw forbidden();
      return caller;
    },
  };
}
