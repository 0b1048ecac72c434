import type { FeedGridCells } from '@/domain/feed/FeedGrid';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { LocalEventFeedTile } from '../tile/LocalEventFeedTile';

export const eventCells: FeedGridCells = { [ModularFeedTileType.LocalEvent]: LocalEventFeedTile };

/** Events stand one below the other. */
export const eventFeedPresentation = { columnCount: 1, showDetailsOnTiles: false };
