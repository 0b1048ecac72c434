import { useWindowDimensions } from 'react-native';
import { getLocalAdHeight } from '@/domain/ads/adTileSizes';
import { SEARCH_ALERT_FEED_TILE_HEIGHT } from '@/domain/alerts/searchAlertConstants';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { baseMargin } from '@/kit/native/theme/useMargin';
import { device } from '@/platform/device/device';
import { defaultFeedColumnCount } from '../grid/defaultFeedColumnCount';
import { getGridModuleRowCount } from '../grid/moduleGridItems';
import { FEED_BANNER_ROW_HEIGHT } from '../grid/sizes';
import type { FeedModule, FeedTile } from '../tiles';
import {
  FEED_MODULE_FOOTER_HEIGHT,
  getModuleHeaderSpace,
  MODULE_VARIANT_TO_HORIZONTAL_MARGIN,
  MODULE_VARIANT_TO_VERT_MARGIN,
  ModularFeedModuleVariant,
  useGetModuleFeedVariant,
  useGetModuleTitleSpacingForEmptyTitle,
} from './moduleVariants';

/** Rows of tiles in a module. A few tiles that don't fill a row, or a single ad, have one too. */
export const getShownRowCount = (module: FeedModule) =>
  Math.max(getGridModuleRowCount(module), module.grid?.tiles?.length ? 1 : 0);

/** Row heights by the kind of the first tile, where rows aren't as high as a cell is wide. */
const rowHeights: Partial<
  Record<ModularFeedTileType, (tile: FeedTile, cell: number, rowWidth: number) => number>
> = {
  [ModularFeedTileType.SearchAlert]: () => SEARCH_ALERT_FEED_TILE_HEIGHT,
  [ModularFeedTileType.Banner]: () => FEED_BANNER_ROW_HEIGHT,
  [ModularFeedTileType.Ad_3PBing]: (_tile, cell) => (device.isTablet ? cell : 2 * cell),
  [ModularFeedTileType.Ad_3PGoogleDisplay]: (tile, cell) =>
    ('googleDisplayAd' in tile && tile.googleDisplayAd?.adHeight) || cell,
  [ModularFeedTileType.Ad_1PLocalDisplay]: (_tile, _cell, rowWidth) => getLocalAdHeight(rowWidth),
};

function getRowHeight({ grid }: FeedModule, rowWidth: number) {
  const cell = rowWidth / defaultFeedColumnCount();
  const first = grid?.tiles?.[0];
  return (first && rowHeights[first.tileType]?.(first, cell, rowWidth)) ?? cell;
}

/** Module size: the room that a module takes as one entry of a feed, before it is drawn. */
export function useModularFeedModuleGridDimension() {
  const { width } = useWindowDimensions();
  const variant = useGetModuleFeedVariant().getModuleVariant();
  const { moduleTitleSpacingStep } = useGetModuleTitleSpacingForEmptyTitle();
  return {
    calculateDimension: (module: FeedModule) => {
      const gridRowWidth = width - MODULE_VARIANT_TO_HORIZONTAL_MARGIN[variant] * baseMargin;
      const tileSize = getRowHeight(module, gridRowWidth);
      const hasFooter = module.grid?.actionPath && variant !== ModularFeedModuleVariant.NoSeeMoreFooter;
      const gridRowHeight =
        MODULE_VARIANT_TO_VERT_MARGIN[variant] * baseMargin +
        getModuleHeaderSpace(module, variant, moduleTitleSpacingStep) +
        getShownRowCount(module) * tileSize +
        (hasFooter ? FEED_MODULE_FOOTER_HEIGHT : 0);
      return { gridRowWidth, gridRowHeight, colSpan: defaultFeedColumnCount(), rowSpan: 1, tileSize };
    },
  };
}
