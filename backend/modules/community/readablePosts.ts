import type { RequestContext } from '../../context';
import type { Person } from '../../people/person';
import type { World } from '../../world';
import { blocks, isHiddenFrom } from '../relations/relations';
import { communityPosts, type Post } from './posts';

/** Blocks work both ways: neither side reads what the other has asked or answered. */
export const canRead = (reader: Person | undefined, { authorId }: Post, world: World) =>
  !isHiddenFrom(reader, authorId, world) && !(reader && blocks(world).has(reader.id, authorId));

/** Replies that the reader may see, the oldest first. Counts, searches and pages must go by these too. */
export const readableReplies = (questionId: string, { world, caller }: RequestContext) =>
  communityPosts(world)
    .repliesTo(questionId)
    .filter((reply) => canRead(caller, reply, world));
