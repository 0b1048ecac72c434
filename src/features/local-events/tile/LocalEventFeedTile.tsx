import type { FeedGridCellProps } from '@/domain/feed/FeedGrid';
import { useLocalEventsImagesExperiment } from '../useLocalEventsImagesExperiment';
import { LocalEventFeedTileV1 } from './LocalEventFeedTileV1';
import { LocalEventFeedTileV2 } from './LocalEventFeedTileV2';

/** An event in a feed, with its picture or with a leaf of the calendar. */
export function LocalEventFeedTile({ tile, onClick }: FeedGridCellProps) {
  const { isLocalEventsImagesEnabled } = useLocalEventsImagesExperiment();
  if (!('localEvent' in tile)) return null;
  const Tile = isLocalEventsImagesEnabled ? LocalEventFeedTileV2 : LocalEventFeedTileV1;
  return <Tile tile={tile} onClick={onClick} />;
}
