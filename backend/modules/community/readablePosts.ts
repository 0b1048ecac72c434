import type { RequestContext } from '../../context';
import type { Person } from '../../people/person';
import type { World } from '../../world';
import { blocks, isHiddenFrom } from '../relations/relations';
import { communityPosts, type Post } from './posts';

/** Neither reads what the other has asked or answered, whoever of them has blocked the other. */
export const canRead = (reader: Person | undefined, { authorId }: Post, world: World) =>
  !isHiddenFrom(reader, authorId, world) && !(reader && blocks(world).has(reader.id, authorId));

/** The oldest first. Counts, searches and pages go by these too, or they would tell of the others. */
export const readableReplies = (questionId: string, { world, caller }: RequestContext) =>
  communityPosts(world)
    .repliesTo(questionId)
    .filter((reply) => canRead(caller, reply, world));
