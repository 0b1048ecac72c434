import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ShippingTruck } from '@/kit/core/icons/ShippingTruck';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { tileMessages as messages } from './tile.messages';

const texts = { shipping: undefined, 'free-shipping': messages.freeShipping, sold: messages.sold };

export interface LDFeedItemOverlayProps {
  variant: keyof typeof texts;
  baseTestID?: string;
}

/** A bar over the lower edge of a tile's photo; without a text it is a small mark. */
export function LDFeedItemOverlay({ variant, baseTestID = 'ld.feed-item-grid' }: LDFeedItemOverlayProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const text = texts[variant];
  return (
    <Box
      cx={[styles.bar, text && styles.wide, variant === 'sold' && styles.sold]}
      testId={`${baseTestID}-overlay-${variant}`}
    >
      {variant !== 'sold' && <ShippingTruck cx={styles.truck} />}
      {text && (
        <Text
          variant="tertiaryBody1"
          noWrap
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
          cx={variant === 'sold' ? styles.soldText : styles.text}
        >
          {formatMessage(text)}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, shape }) => ({
  bar: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    minHeight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadiusSmall,
    backgroundColor: common.glacialBlue,
  },
  wide: { right: 4 },
  sold: { backgroundColor: common.basalt },
  truck: { width: 12, height: 12, marginHorizontal: 4, color: common.alwaysLight },
  text: { color: common.alwaysLight },
  soldText: { color: common.crystal },
}));
