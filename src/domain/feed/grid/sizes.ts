import { Dimensions } from 'react-native';
import { defaultFeedColumnCount } from './defaultFeedColumnCount';

/** Gutter between the tiles of a feed, and on both of its sides. */
export const DEFAULT_FEED_GRID_GUTTER = 4;

export const FEED_BANNER_ROW_HEIGHT = 48;
export const MODULE_HEADER_HEIGHT_WITHOUT_SUBTITLE = 40;
export const MODULE_HEADER_HEIGHT_WITH_SUBTITLE = 60;
export const MODULE_FOOTER_HEIGHT = 28;
export const SHELF_ROW_HEIGHT = 286;
export const SHELF_ROW_HEIGHT_WITHOUT_TITLE = 240;

/** Tile size in a carousel: a little of the next tile shows that there is one. */
export const getCarouselModuleTileSize = (width = Dimensions.get('window').width) =>
  (width / defaultFeedColumnCount()) * 1.2;

export const getFeedCarouselRowHeight = () => getCarouselModuleTileSize() + 64;

/** Own height: an entry of this height is as high as its content. */
export const OWN_HEIGHT = 0;

/** Height of the lines under a photo, by what they hold. */
export const LD_FEED_ITEM_DETAILS_TILE_MODIFIER = 68;
export const LD_FEED_ENHANCED_ITEM_DETAILS_MODIFIER = 88;
/** Height without a price: its line stays, as mileage or condition stand in it too. */
export const LD_FEED_ITEM_DETAILS_NO_PRICE = 68;

interface TileDetails {
  shouldShowDetails?: boolean;
  showEnhancedFeedDetails?: boolean;
  shouldHidePrice?: boolean;
}

/** Height of a tile's details: what it is higher than its photo. */
export function resolveTileHeight({
  shouldShowDetails = false,
  showEnhancedFeedDetails = false,
  shouldHidePrice = false,
}: TileDetails) {
  if (!shouldShowDetails) return 0;
  if (shouldHidePrice) return LD_FEED_ITEM_DETAILS_NO_PRICE;
  return showEnhancedFeedDetails
    ? LD_FEED_ENHANCED_ITEM_DETAILS_MODIFIER
    : LD_FEED_ITEM_DETAILS_TILE_MODIFIER;
}
