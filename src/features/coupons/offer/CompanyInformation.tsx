import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Coupon } from '../Coupon';
import { useSelectCoupon } from '../feed/useSelectCoupon';
import { useCouponsAnalytics } from '../useCouponsAnalytics';
import { CompanyLogo } from './CompanyLogo';
import { locationsMessage } from './offer.messages';

/** Who gives a coupon. A press opens the coupon. */
export function CompanyInformation({
  coupon,
  testId = 'CompanyInformation',
}: {
  coupon: Coupon;
  testId?: string;
}) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const select = useSelectCoupon(coupon);
  const { trackCouponCompanyLogoClick, trackCouponCompanyNameClick } = useCouponsAnalytics();
  const count = coupon.locations?.length ?? 0;
  return (
    <Box cx={styles.root} testId={testId}>
      <ButtonBase
        aria-label={coupon.businessName ?? undefined}
        onClick={() => select(trackCouponCompanyLogoClick)}
        testId={`${testId}.CompanyLogo`}
      >
        <CompanyLogo coupon={coupon} />
      </ButtonBase>
      <Box cx={styles.texts}>
        <ButtonBase onClick={() => select(trackCouponCompanyNameClick)} testId={`${testId}.CompanyName`}>
          <Text variant="primaryBody1">{coupon.businessName}</Text>
        </ButtonBase>
        {count > 1 && (
          <Text variant="tertiaryBody2" color="secondary">
            {formatMessage(locationsMessage, { count })}
          </Text>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flexShrink: 1 },
}));
