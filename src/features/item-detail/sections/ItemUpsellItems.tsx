import { useWindowDimensions } from 'react-native';
import { useLogOnce } from '@/analytics/useLogOnce';
import { resolveTileHeight } from '@/domain/feed/grid/sizes';
import { LDFeedItem } from '@/domain/feed/LDFeedItem';
import type { FeedTile } from '@/domain/feed/tiles';
import type { ItemDetailAnalytics } from '@/domain/listing/useItemDetailAnalytics';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

const UPSELL_ITEMS_LIST_COLUMN_COUNT = 2;

export interface ItemUpsellItemsProps {
  title?: string | null;
  tiles: readonly FeedTile[];
  analytics: ItemDetailAnalytics;
  onPress: (tile: FeedTile, index: number) => void;
}

/** What else the seller has, so that nobody has to go back for it. */
export function ItemUpsellItems({ title, tiles, analytics, onPress }: ItemUpsellItemsProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const window = useWindowDimensions();
  const gaps = 2 * spacing(2) + (UPSELL_ITEMS_LIST_COLUMN_COUNT - 1) * spacing(1);
  const width = Math.floor((window.width - gaps) / UPSELL_ITEMS_LIST_COLUMN_COUNT);
  const size = { width, height: width + resolveTileHeight({ shouldShowDetails: true }) };

  useLogOnce(analytics.logItemUpsellShow);

  return (
    <Box cx={styles.root}>
      {title && (
        <Text variant="h6" component="h2">
          {title}
        </Text>
      )}
      <Box cx={styles.grid}>
        {tiles.map((tile, index) => (
          <Box key={tile.tileId} cx={size}>
            <LDFeedItem tile={tile} feedIndex={index} shouldShowDetails hideRightBorder onClick={onPress} />
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
}));
