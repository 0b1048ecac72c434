import type { FeedTile } from '@/domain/feed/tiles';
import type { ModularFeedTileType } from '@/graphql/generated/schema';

/** The questions between the jobs of a feed come as tiles of the kind of jobs; these ids tell them apart. */
export enum MicroProfileTileId {
  MultiSelect = 'micro-profile-multi-select',
  Search = 'micro-profile-search',
}

export interface MicroProfileOption {
  label: string;
  value: string;
}

interface MicroProfileTile {
  /** The question's id: those of one kind share their `tileId`. */
  microProfileId: string;
  tileType: typeof ModularFeedTileType.Job;
  title: string;
}

export interface MultiSelectMicroProfileTile extends MicroProfileTile {
  tileId: MicroProfileTileId.MultiSelect;
  options: MicroProfileOption[];
  submitButtonCTA: string;
}

export interface SearchMicroProfileTile extends MicroProfileTile {
  tileId: MicroProfileTileId.Search;
  placeholder: string;
}

type AnyTile = Pick<FeedTile, 'tileId'>;

export const isModularFeedTileJobsMicroProfileMultiSelect = (
  tile: AnyTile,
): tile is MultiSelectMicroProfileTile => tile.tileId === MicroProfileTileId.MultiSelect;

export const isModularFeedTileJobsMicroProfileSearch = (tile: AnyTile): tile is SearchMicroProfileTile =>
  tile.tileId === MicroProfileTileId.Search;
