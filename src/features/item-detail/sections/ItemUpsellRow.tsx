import { useWindowDimensions } from 'react-native';
import { resolveTileHeight } from '@/domain/feed/grid/sizes';
import { LDFeedItem } from '@/domain/feed/LDFeedItem';
import type { FeedTile } from '@/domain/feed/tiles';
import { paramsForNavigationToItemDetailFromFeedTile } from '@/domain/listing/paramsForNavigationToItemDetailFromFeedTile';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { useItemDetailCommonStyles } from '../info/useItemDetailCommonStyles';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { UPSELL_ITEMS_LIST_COLUMN_COUNT } from '../useItemDetailOrderedSections';

/** The page's margins and the gap between two tiles, shared out among the columns. */
const COLUMN_GAPS = 12 + 12 / UPSELL_ITEMS_LIST_COLUMN_COUNT;

interface ItemUpsellRowProps {
  tiles: readonly FeedTile[];
  /** The place of the first tile among all of the seller's. */
  firstIndex: number;
}

export function ItemUpsellRow({ tiles, firstIndex }: ItemUpsellRowProps) {
  const styles = useStyles();
  const common = useItemDetailCommonStyles();
  const window = useWindowDimensions();
  const width = window.width / UPSELL_ITEMS_LIST_COLUMN_COUNT - COLUMN_GAPS;
  const size = { width, height: width + resolveTileHeight({ shouldShowDetails: true }) };
  const { logItemUpsellClick } = useItemDetailAnalytics();
  const { navigateToItemDetail } = useItemDetailNavigation();

  const open = (tile: FeedTile, index: number) => {
    logItemUpsellClick();
    const opening = paramsForNavigationToItemDetailFromFeedTile(tile, index, ItemDetailRoute.ItemDetail);
    if (opening) navigateToItemDetail(opening);
  };

  return (
    <Box cx={[common.container, styles.row]}>
      {tiles.map((tile, column) => (
        // Keys name the place, not the tile: a recycled row keeps its tiles and gives them other items.
        <Box key={column === 0 ? 'left' : 'right'} cx={size}>
          <LDFeedItem
            tile={tile}
            feedIndex={firstIndex + column}
            shouldShowDetails
            hideRightBorder
            onClick={open}
          />
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: spacing(1) },
}));
