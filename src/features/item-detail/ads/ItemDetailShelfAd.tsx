import type { AdModule } from '@/domain/ads/modules/adModules';
import { ProductListingAd } from '@/domain/ads/product/ProductListingAd';
import { convertToModularFeedTile } from '@/domain/ads/product/productAd';
import { ShelfHeader } from '@/domain/ads/shelf/ShelfHeader';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const TEST_ID = 'LDShelfAd.itemDetail';

/** Products of other shops on an item's page, three in a row. */
export function ItemDetailShelfAd({ itemDetailAdModule }: { itemDetailAdModule: AdModule }) {
  const styles = useStyles();
  const ads = (itemDetailAdModule.ads ?? []).flatMap(({ ad }) => (ad?.__typename === 'BingAd' ? [ad] : []));
  if (ads.length === 0) return null;
  return (
    <Box testId={TEST_ID}>
      <ShelfHeader title={itemDetailAdModule.title} label={itemDetailAdModule.label} />
      <Box cx={styles.list}>
        {ads.map((ad, index) => (
          <Box key={ad.ldAdId ?? index} cx={styles.cell}>
            <ProductListingAd
              tile={convertToModularFeedTile(ad)}
              feedIndex={index}
              isShelfAd
              testId={`${TEST_ID}.productListingAd`}
            />
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', height: 232, padding: spacing(0.5) },
}));
