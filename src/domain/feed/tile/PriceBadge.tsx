import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PriceBadgeProps {
  price?: string | null;
  /** The original price, before it was reduced. */
  originalPrice?: string | null;
  testId?: string;
}

/** The price on the photo, where the lines under it are missing. */
export function PriceBadge({ price, originalPrice, testId }: PriceBadgeProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h6" cx={styles.price}>
        {price}
      </Text>
      {originalPrice && (
        <Text variant="tertiaryBody1" cx={styles.originalPrice}>
          {originalPrice}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(0.5, 1),
    borderTopRightRadius: spacing(2),
    // Background dark enough for the grey of the earlier price over a white photo.
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
  price: { color: palette.common.alwaysLight },
  originalPrice: { color: '#ABABAB', textDecorationLine: 'line-through' },
}));
