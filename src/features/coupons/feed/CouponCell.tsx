import type { FeedGridCellProps } from '@/domain/feed/FeedGrid';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Coupon } from '../Coupon';
import { CompanyInformation } from '../offer/CompanyInformation';
import { OfferExpiry } from '../offer/OfferExpiry';
import { useCouponsAnalytics } from '../useCouponsAnalytics';
import { useSelectCoupon } from './useSelectCoupon';

export const CouponCell = ({ tile, onClick }: FeedGridCellProps) =>
  'coupon' in tile && tile.coupon ? <CouponCard coupon={tile.coupon} onClick={onClick} /> : null;

function CouponCard({ coupon, onClick }: { coupon: Coupon; onClick: () => void }) {
  const styles = useStyles();
  const select = useSelectCoupon(coupon);
  const { trackCouponFeedTileClick } = useCouponsAnalytics();
  const offer = coupon.offers?.[0];

  function open() {
    onClick();
    select(trackCouponFeedTileClick);
  }

  return (
    <Box cx={styles.card}>
      <CompanyInformation coupon={coupon} />
      {offer && (
        <ButtonBase onClick={open} cx={styles.offer} testId="CouponTile">
          <Text variant="h6">{offer.detail}</Text>
          <OfferExpiry place="offer" day={offer.expDate} color="secondary" />
        </ButtonBase>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  card: {
    margin: spacing(0, 2, 2),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
  },
  offer: { gap: spacing(0.5), paddingTop: spacing(1.5) },
}));
