import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { Box } from '@/kit/core/Box';
import { ShippingTruckOutlined } from '@/kit/core/icons/ShippingTruckOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { shipByMessage } from './banners.messages';

/** Reminds a seller of the parcel that somebody waits for. */
export function ShipByBanner({ date, testId }: { date: string; testId?: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root} testId={testId}>
      <ShippingTruckOutlined cx={styles.text} />
      <Text variant="primaryBody1" cx={styles.text}>
        {formatMessage(shipByMessage, { date: LDDateFormatter.format(date, 'eeee, MMMM d') })}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.common.larchYellow,
  },
  text: { color: palette.common.alwaysDark },
}));
