import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Address } from '@/kit/features/place/Address';
import type { Coupon, CouponLocation, CouponOfferData } from '../Coupon';
import { useCouponsAnalytics } from '../useCouponsAnalytics';
import { CompanyLogo } from './CompanyLogo';
import { OfferExpiry } from './OfferExpiry';
import { offerMessages as messages } from './offer.messages';
import { openShopInMaps } from './openShopInMaps';

export interface CouponViewProps {
  coupon: Coupon;
  couponOffer: CouponOfferData;
  /** The shop where the coupon is to be used. */
  location: CouponLocation | undefined;
}

interface CouponOfferProps extends CouponViewProps {
  /** Called when people want another shop of the company. */
  onLocationClick: () => void;
  testId?: string;
}

/** What the coupon gives, and where. */
export function CouponOffer({
  coupon,
  couponOffer,
  location,
  onLocationClick,
  testId = 'CouponOffer',
}: CouponOfferProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { trackCouponOfferView } = useCouponsAnalytics();
  useLogOnce(() => trackCouponOfferView(coupon.id, couponOffer.id));
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={styles.block}>
        <CompanyLogo coupon={coupon} />
        <Text variant="h5" component="h2">
          {coupon.businessName}
        </Text>
        {location && (
          <Box cx={styles.row}>
            <ButtonBase
              accessibilityHint={formatMessage(messages.openMap)}
              onClick={() => openShopInMaps(coupon, location)}
              cx={styles.place}
              testId={`${testId}.LocationMap`}
            >
              <PinOutlined fontSize="small" />
              <Address address={location} variant="secondaryBody1" cx={styles.address} />
            </ButtonBase>
            {(coupon.locations?.length ?? 0) > 1 && (
              <IconButton
                aria-label={formatMessage(messages.chooseLocation)}
                onClick={onLocationClick}
                testId={`${testId}.LocationEdit`}
              >
                <EditOutlined />
              </IconButton>
            )}
          </Box>
        )}
      </Box>
      <Text variant="h6">{couponOffer.detail}</Text>
      <Box cx={styles.block}>
        <OfferExpiry place="offer" day={couponOffer.expDate} />
        {couponOffer.disclaimer ? <Text variant="tertiaryBody2">{couponOffer.disclaimer}</Text> : null}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(3), padding: spacing(1, 3, 3) },
  block: { gap: spacing(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(3) },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  address: { flexShrink: 1, textDecorationLine: 'underline' },
}));
