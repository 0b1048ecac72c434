import type { FeedGridCellProps, FeedGridCells } from '@/domain/feed/FeedGrid';
import type { FeedTile } from '@/domain/feed/tiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { CommunityPostCard } from '../post/CommunityPostCard';

export const getPostFromTile = (tile: FeedTile) => ('post' in tile && tile.post) || undefined;

const TitleProps = { numberOfLines: 4 };

function CommunityPostCell({ tile, onClick }: FeedGridCellProps) {
  const post = getPostFromTile(tile);
  return post ? (
    <CommunityPostCard
      post={post}
      TitleProps={TitleProps}
      includeDescription={false}
      includeAddReplyButton
      includeSaveButton
      onOpen={onClick}
    />
  ) : null;
}

/** Cells that draw questions, for every list of them. */
export const communityCells: FeedGridCells = { [ModularFeedTileType.CommunityPost]: CommunityPostCell };
