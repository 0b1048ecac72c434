import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { IconButton } from '@/kit/core/IconButton';
import { PointerOutlined } from '@/kit/core/icons/PointerOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Address } from '@/kit/features/place/Address';
import type { Coupon, CouponLocation } from '../Coupon';
import { sheetMessages as messages, offerMessages } from './offer.messages';
import { openShopInMaps } from './openShopInMaps';

interface CouponLocationsProps {
  coupon: Coupon;
  /** The ticked shop. */
  location: CouponLocation | undefined;
  onChange: (location: CouponLocation | undefined) => void;
  testId?: string;
}

/** All shops of the company. */
export function CouponLocations({
  coupon,
  location: ticked,
  onChange,
  testId = 'CouponLocations',
}: CouponLocationsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const locations = coupon.locations ?? [];
  return (
    <RadioGroup
      aria-label={formatMessage(messages.locationTitle)}
      value={ticked?.id}
      onChange={(_, id) => onChange(locations.find((location) => location.id === id))}
      cx={styles.root}
      testId={testId}
    >
      {locations.map((location, index) => (
        <Box key={location.id} cx={styles.row}>
          <Box cx={styles.choice}>
            <Radio value={location.id} testId={`${testId}.${index}.LocationRadio`}>
              <Address
                address={location}
                variant="secondaryBody1"
                cx={{ flexShrink: 1 }}
                testId={`${testId}.${index}.CouponAddress`}
              />
            </Radio>
          </Box>
          <IconButton
            aria-label={formatMessage(offerMessages.openMap)}
            onClick={() => openShopInMaps(coupon, location)}
            testId={`${testId}.${index}.LocationMap`}
          >
            <PointerOutlined />
          </IconButton>
        </Box>
      ))}
    </RadioGroup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(3), padding: spacing(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  choice: { flex: 1 },
}));
