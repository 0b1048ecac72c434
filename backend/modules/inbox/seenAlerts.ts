import type { RequestContext } from '../../context';
import { type World, worldState } from '../../world';

type List = 'chats' | 'notifications';

/** When people have last looked at each list, in milliseconds. */
const looks = worldState(() => new Map<string, number>(), 'seenAlerts');

export const isSeen = (world: World, userId: number, list: List, added: number) =>
  added <= (looks(world).get(`${userId}/${list}`) ?? 0);

export function markSeen(list: List, { world, requireUser }: RequestContext) {
  looks(world).set(`${requireUser().id}/${list}`, world.clock.now());
  return true;
}
