import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Address } from '@/kit/features/place/Address';
import { useCouponsAnalytics } from '../useCouponsAnalytics';
import { CompanyLogo } from './CompanyLogo';
import type { CouponViewProps } from './CouponOffer';
import { OfferExpiry } from './OfferExpiry';
import { couponIdMessage, offerMessages, redeemAtMessage } from './offer.messages';
import { openShopInMaps } from './openShopInMaps';
import { ValpakLogo } from './ValpakLogo';

const DIGITS = 10;

const drawNumber = () => Array.from({ length: DIGITS }, () => Math.floor(Math.random() * 10)).join('');

/** What people show in the shop. Each time it has another number, by which the shop tells coupons apart. */
export function CouponOfferDetails({
  coupon,
  couponOffer,
  location,
  testId = 'CouponOfferDetails',
}: CouponViewProps & { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [randomNumber] = useState(drawNumber);
  const { trackCouponOfferDetailsView } = useCouponsAnalytics();
  useLogOnce(() => trackCouponOfferDetailsView(coupon.id, couponOffer.id));
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={styles.offer}>
        <Text variant="h4" component="h2" align="center">
          {couponOffer.detail}
        </Text>
        <OfferExpiry place="details" day={couponOffer.expDate} iconSize={24} variant="primaryBody1" />
        {couponOffer.disclaimer ? (
          <Text variant="tertiaryBody2" align="center">
            {couponOffer.disclaimer}
          </Text>
        ) : null}
      </Box>
      <Text variant="primaryBody1" color="secondary" align="center" cx={styles.redeemAt}>
        {formatMessage(redeemAtMessage)}
      </Text>
      <Box cx={styles.company}>
        <CompanyLogo coupon={coupon} variant="large" />
        <Text variant="h5" component="h3" align="center">
          {coupon.businessName}
        </Text>
        {location && (
          <ButtonBase
            accessibilityHint={formatMessage(offerMessages.openMap)}
            onClick={() => openShopInMaps(coupon, location)}
            cx={styles.place}
            testId={`${testId}.LocationMap`}
          >
            <PinOutlined fontSize="small" />
            <Address address={location} variant="secondaryBody1" cx={styles.address} />
          </ButtonBase>
        )}
      </Box>
      <Box cx={styles.smallPrint}>
        <Text variant="tertiaryBody2" color="secondary" align="center">
          {formatMessage(couponIdMessage, {
            id: coupon.id,
            randomNumber,
            // The year is a text: a number would get a thousands separator.
            year: String(new Date().getFullYear()),
          })}
        </Text>
        <ValpakLogo cx={{ width: 53, height: 24 }} />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { padding: spacing(2) },
  offer: {
    alignItems: 'center',
    gap: spacing(2),
    paddingBottom: spacing(2),
    marginBottom: spacing(2),
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  redeemAt: { marginBottom: spacing(1.5) },
  company: { alignItems: 'center', gap: spacing(0.5) },
  place: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), marginTop: spacing(0.5) },
  address: { flexShrink: 1, textDecorationLine: 'underline' },
  smallPrint: { alignItems: 'center', gap: spacing(1), marginTop: spacing(4) },
}));
