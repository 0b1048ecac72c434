import { formatMoney } from '@/config/format/money';
import { Box } from '@/kit/core/Box';
import { FullStar } from '@/kit/core/icons/FullStar';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type ProductAd, readTemplateField } from './productAd';

const line = { variant: 'tertiaryBody2', noWrap: true } as const;

/** What a product costs, what it is called, and what others think of it. */
export function ProductFacts({ ad }: { ad: ProductAd }) {
  const styles = useStyles();
  const { installmentInfo, itemName, lowPrice, price, sellerName } = ad;
  const rating = readTemplateField(ad, 'average_rating');
  const reviewCount = readTemplateField(ad, 'review_count');
  return (
    <Box cx={styles.root}>
      {installmentInfo ? (
        [installmentInfo.amount, installmentInfo.description, installmentInfo.downPayment].map(
          (text) =>
            text && (
              <Text key={text} {...line}>
                {text}
              </Text>
            ),
        )
      ) : (
        <Text {...line} variant="tertiaryBody1">
          {formatMoney(lowPrice || price)}
          {lowPrice && price && (
            <Text variant="tertiaryBody2" color="secondary" cx={styles.former}>
              {` ${formatMoney(price)}`}
            </Text>
          )}
        </Text>
      )}
      <Text {...line}>{itemName}</Text>
      {rating && (
        <Box cx={styles.rating}>
          <Text {...line} color="secondary">
            {rating}
          </Text>
          <FullStar cx={styles.star} />
          {reviewCount && reviewCount !== '0' && (
            <Text {...line} color="secondary">
              ({reviewCount})
            </Text>
          )}
        </Box>
      )}
      {sellerName && (
        <Text {...line} color="secondary">
          {sellerName}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { padding: spacing(0.5) },
  former: { textDecorationLine: 'line-through' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  star: { width: 15, height: 15 },
}));
