import type { ModuleBlockItem } from '@/domain/feed/grid/moduleGridItems';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProductListingAd } from '../product/ProductListingAd';
import { ShelfHeader } from './ShelfHeader';

/** Three products of other shops in a row of their own. */
export function FeedShelfAd({ module }: { module: ModuleBlockItem }) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId="LDShelfAd">
      {(module.title || module.label) && <ShelfHeader title={module.title} label={module.label} />}
      <Box cx={styles.row}>
        {module.tiles.map(
          ({ item }, index) =>
            'bingAd' in item && (
              <Box key={item.tileId || index} cx={styles.cell}>
                <ProductListingAd tile={item} feedIndex={index} isShelfAd />
              </Box>
            ),
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { height: '100%', paddingHorizontal: spacing(0.5) },
  row: { flex: 1, flexDirection: 'row' },
  cell: { flex: 1, padding: spacing(0.5) },
}));
