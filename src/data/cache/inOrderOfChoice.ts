import type { ApolloCache } from '@apollo/client/cache';

interface Choice {
  turn: number;
  update: (cache: ApolloCache) => void;
}

const answered = new Map<string, Choice>();
let lastTurn = 0;

/**
 * Options for a mutation whose choice people may change again before it is answered. An answer that comes after that to
 * a newer choice doesn't bring the older one back. `update` may run more than once.
 */
export function inOrderOfChoice(name: string, update: Choice['update']) {
  lastTurn += 1;
  const choice = { turn: lastTurn, update };
  const findNewer = () => {
    const newest = answered.get(name);
    return newest && newest.turn > choice.turn ? newest : undefined;
  };
  return {
    /** Refetches nothing: the client asks for this once the server has agreed, and before it changes the cache. */
    refetchQueries: () => {
      if (!findNewer()) answered.set(name, choice);
      return [];
    },
    update: (cache: ApolloCache) => (findNewer() ?? choice).update(cache),
  };
}
