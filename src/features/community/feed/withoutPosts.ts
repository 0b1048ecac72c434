import type { FeedTile } from '@/domain/feed/tiles';
import { getPostFromTile } from './CommunityPostCell';

/** Leaves the given questions out; all other tiles stay in their order. */
export function withoutPosts(ids: readonly string[]) {
  const gone = new Set(ids);
  return (tiles: readonly FeedTile[]) =>
    tiles.filter((tile) => {
      const post = getPostFromTile(tile);
      return !post || !gone.has(post.id);
    });
}
