import { Dimensions } from 'react-native';
import { FeedContentType } from '@/config/FeedContentType';
import {
  getBannerHeight,
  getCustomNativeAdColumnSpan,
  getCustomNativeAdHeight,
  getLocalAdHeight,
} from '@/domain/ads/adTileSizes';
import {
  MINIMUM_PRIOR_ELEMENTS_TO_SHOW_SEARCH_ALERT_FOOTER,
  SEARCH_ALERT_FEED_TILE_HEIGHT,
} from '@/domain/alerts/searchAlertConstants';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import type { FeedModule, FeedTile } from '../tiles';
import type { ModuleItem } from './moduleGridItems';
import { DEFAULT_FEED_GRID_GUTTER, FEED_BANNER_ROW_HEIGHT, OWN_HEIGHT } from './sizes';

/** A placeholder keeps the room of a tile that is still loading. */
export interface PlaceholderItem {
  tileId: string;
  tileType: typeof PLACEHOLDER;
}

export const PLACEHOLDER = 'placeholder';

/** A cell of the grid: what it draws, and the room it takes. */
export interface FeedGridItem {
  item: FeedTile | ModuleItem | PlaceholderItem;
  rowSpan: number;
  colSpan: number;
  noBackfill?: boolean;
  fullRowHeight?: number;
}

export interface GridOptions {
  tiles?: readonly FeedTile[];
  modules?: readonly FeedModule[];
  columns?: number;
  /** Width of a row, in points. */
  width?: number;
  shouldShowDetails?: boolean;
  /** Every n-th promoted listing is drawn large. */
  largeSellerAdFrequency?: number;
  feedType?: FeedContentType;
  includeModuleSeeMoreFooter?: boolean;
  /** End of the feed: no page follows, so modules whose row was never reached stand at the end. */
  isEndOfFeedReached?: boolean;
}

export type ResolvedGridOptions = GridOptions & { tiles: readonly FeedTile[]; columns: number };

const SEARCH_ALERT_EMPTY_STATE_HEIGHT = 500;
const EARLY_SEARCH_ALERT_HEIGHT = 0.001;

type Room = Omit<FeedGridItem, 'item'>;

interface Place {
  index: number;
  /** How many promoted listings the feed has shown up to this one. */
  sellerAdCount: number;
}

const searchAlertHeight = ({ feedType, tiles }: ResolvedGridOptions, index: number) => {
  if (feedType === FeedContentType.Jobs) return OWN_HEIGHT;
  if (tiles.length === 1) return SEARCH_ALERT_EMPTY_STATE_HEIGHT;
  return index <= MINIMUM_PRIOR_ELEMENTS_TO_SHOW_SEARCH_ALERT_FOOTER
    ? EARLY_SEARCH_ALERT_HEIGHT
    : SEARCH_ALERT_FEED_TILE_HEIGHT;
};

/** Cell sizes that differ from one cell of regular height. */
const rooms: Partial<
  Record<ModularFeedTileType, (tile: FeedTile, options: ResolvedGridOptions, place: Place) => Partial<Room>>
> = {
  [ModularFeedTileType.Banner]: (_tile, { columns }) => ({
    colSpan: columns,
    noBackfill: true,
    fullRowHeight: FEED_BANNER_ROW_HEIGHT,
  }),
  [ModularFeedTileType.SearchAlert]: (_tile, options, { index }) => ({
    colSpan: options.columns,
    noBackfill: true,
    fullRowHeight: searchAlertHeight(options, index),
  }),
  [ModularFeedTileType.Ad_1P]: (_tile, { largeSellerAdFrequency }, { sellerAdCount }) =>
    largeSellerAdFrequency && sellerAdCount % largeSellerAdFrequency === 0 ? { colSpan: 2, rowSpan: 2 } : {},
  [ModularFeedTileType.Ad_1PLocalDisplay]: (_tile, { columns, width }) => ({
    colSpan: columns,
    fullRowHeight: getLocalAdHeight(width ?? Dimensions.get('window').width - DEFAULT_FEED_GRID_GUTTER),
  }),
  [ModularFeedTileType.AdCustomNative]: (tile, { columns, shouldShowDetails }) => {
    const templateId = 'customNativeAd' in tile ? tile.customNativeAd?.templateId : undefined;
    const span = getCustomNativeAdColumnSpan(templateId, columns);
    // Car ads: a single car is a tile among others; a seller's listings fill the row.
    if (span === 1) return { rowSpan: shouldShowDetails ? 1 : 2 };
    return { colSpan: columns, fullRowHeight: getCustomNativeAdHeight(span, templateId) };
  },
  [ModularFeedTileType.Ad_3PBing]: (_tile, { shouldShowDetails }) => ({ rowSpan: shouldShowDetails ? 1 : 2 }),
  [ModularFeedTileType.Ad_3PGoogleDisplay]: (tile, { columns, shouldShowDetails }) => {
    const ad = 'googleDisplayAd' in tile ? tile.googleDisplayAd : undefined;
    // A banner that doesn't come gives up its row.
    if (getBannerHeight(ad)) return { colSpan: columns, fullRowHeight: OWN_HEIGHT };
    return { rowSpan: ad?.displayAdType === 'search' && !shouldShowDetails ? 2 : 1 };
  },
  [ModularFeedTileType.Job]: (_tile, { columns }) => ({ colSpan: columns, fullRowHeight: OWN_HEIGHT }),
  [ModularFeedTileType.EmptyState]: (_tile, { columns }) => ({ colSpan: columns, fullRowHeight: OWN_HEIGHT }),
};

const knownTypes = new Set<string>(Object.values(ModularFeedTileType));

/** The grid's cell for a tile; nothing for a kind of tile that this version of the app doesn't know. */
export function transformTileToGridItem(
  tile: FeedTile,
  index: number,
  options: ResolvedGridOptions,
  sellerAdCount = 0,
): FeedGridItem | undefined {
  if (!knownTypes.has(tile.tileType)) return undefined;
  const room = rooms[tile.tileType];
  if (!room) return plainItem(tile);
  return { item: tile, rowSpan: 1, colSpan: 1, ...room(tile, options, { index, sellerAdCount }) };
}

const plainItems = new WeakMap<FeedTile, FeedGridItem>();

/** Grid items are reused for the same tile: a feed that grows draws only its new rows. */
function plainItem(tile: FeedTile) {
  const item = plainItems.get(tile) ?? { item: tile, rowSpan: 1, colSpan: 1 };
  plainItems.set(tile, item);
  return item;
}
