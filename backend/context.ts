import { forbidden, unauthenticated } from './errors';
import type { Person } from './people/person';
import type { Realtime } from './realtime/realtime';
import type { Sessions } from './session/sessions';
import type { World } from './world';

interface ContextParts {
  world: World;
  /** Absent when the request came without a session. */
  caller: Person | undefined;
  /** "http://localhost:4000" as the caller wrote it: the start of every address in an answer. */
  origin: string;
  headers: Headers;
  /** The network address of the device that asks. */
  remoteAddress: string;
  sessionId: string | undefined;
  /** The request came with a token that is forged, expired or of an ended session. */
  tokenRefused: boolean;
  sessions: Sessions;
  realtime: Realtime;
}

/** What every resolver and route gets. Who is asking comes from the verified session and from nowhere else. */
export interface RequestContext extends ContextParts {
  /** The caller, or a refusal that makes the app renew its session or ask for a sign-in. */
  requireUser(): Person;
  /** Ends in a refusal unless the caller is one of these people: the owner, or the members of a chat. */
  requireOneOf(...userIds: number[]): Person;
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
