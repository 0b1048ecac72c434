import { ModularFeedModuleFormFactor, ModularFeedTileType } from '@/graphql/generated/schema';
import type { FeedModule, FeedTile } from '../feed/tiles';

export const createTile = (
  tileId: string,
  tileType: ModularFeedTileType = ModularFeedTileType.Listing,
): FeedTile => ({ tileId, tileType });

/** One tile for each letter. */
export const createTiles = (ids: string) => [...ids].map((id) => createTile(id));

/** A row of tiles without a title. */
export const createFeedModule = ({
  ids = 'XYZ',
  ...more
}: Partial<FeedModule> & { ids?: string } = {}): FeedModule => ({
  moduleId: 'm',
  collection: null,
  formFactor: ModularFeedModuleFormFactor.OneRow,
  moduleType: null,
  rank: null,
  rowIndex: null,
  searchId: null,
  subTitle: null,
  title: null,
  infoActionPath: null,
  feedIndex: null,
  label: null,
  grid: { actionPath: null, tiles: createTiles(ids) },
  ...more,
});
