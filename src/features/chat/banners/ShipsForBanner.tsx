import { useIntl } from 'react-intl';
import { tileMessages } from '@/domain/feed/tile/tile.messages';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ShippingTruckOutlined } from '@/kit/core/icons/ShippingTruckOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { bannerMessages as messages, shipsForMessage } from './banners.messages';

interface ShipsForBannerProps {
  /** Price of shipping in dollars. */
  shippingPrice: string;
  onMakeOffer?: () => void;
  onBuyNow?: () => void;
  testId?: string;
}

/** Tells a buyer what shipping costs, and how to have it sent. */
export function ShipsForBanner({ shippingPrice, onMakeOffer, onBuyNow, testId }: ShipsForBannerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root} testId={testId}>
      <ShippingTruckOutlined />
      <Text variant="secondaryBody1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
        {Number(shippingPrice) === 0
          ? formatMessage(tileMessages.freeShipping)
          : formatMessage(shipsForMessage, { price: `$${shippingPrice}` })}
      </Text>
      {onMakeOffer && (
        <Button
          size="small"
          labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH }}
          variant="primary"
          onClick={onMakeOffer}
          testId={testId && `${testId}MakeOffer`}
        >
          {formatMessage(messages.makeOffer)}
        </Button>
      )}
      {onBuyNow && (
        <Button
          size="small"
          labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH }}
          variant="attention"
          onClick={onBuyNow}
          testId={testId && `${testId}BuyNow`}
        >
          {formatMessage(messages.buyNow)}
        </Button>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  text: { flex: 1 },
}));
