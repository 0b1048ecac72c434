import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { formatWithCommas, unformatNumber } from '@/config/format/numbers';
import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { MeterOutlined } from '@/kit/core/icons/MeterOutlined';
import { Pin } from '@/kit/core/icons/Pin';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { reviewMessages as messages } from './review.messages';

interface ListingOverviewProps {
  listing: {
    title?: string | null;
    price?: string | null;
    photos?: readonly { mainImage?: boolean | null; list?: { url?: string | null } | null }[] | null;
    vehicleAttributes?: { vehicleMiles?: string | null } | null;
    locationDetails?: { locationName?: string | null } | null;
  };
  /** What follows below, within the same frame. */
  children?: ReactNode;
}

const PHOTO = 104;

/** The listing in short, with a frame around it. */
export function ListingOverview({ listing, children }: ListingOverviewProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { title, price, photos, vehicleAttributes, locationDetails } = listing;
  const url = photos?.find(({ mainImage }) => mainImage)?.list?.url;
  const miles = vehicleAttributes?.vehicleMiles;
  return (
    <Box cx={styles.root}>
      <Box cx={styles.row}>
        {url && <LDRemoteImage source={{ uri: url }} width={PHOTO} height={PHOTO} borderRadius={4} />}
        <Box cx={styles.texts}>
          <Text noWrap>{title}</Text>
          <Text variant="h4">{formatMoney(price, MoneyTrimType.NoDecimals)}</Text>
          {miles ? (
            <Fact
              Icon={MeterOutlined}
              text={`${formatWithCommas(unformatNumber(miles))} ${formatMessage(messages.miles)}`}
            />
          ) : (
            <Box cx={styles.gap} />
          )}
          <Fact Icon={Pin} text={locationDetails?.locationName} />
        </Box>
      </Box>
      {children}
    </Box>
  );
}

function Fact({ Icon, text }: { Icon: SvgIconComponent; text: string | null | undefined }) {
  const styles = useStyles();
  if (!text) return null;
  return (
    <Box cx={styles.fact}>
      <Icon color="secondary" cx={styles.icon} />
      <Text variant="secondaryBody2" color="secondary" noWrap cx={styles.gap}>
        {text}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    gap: spacing(2),
    padding: spacing(1),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.common.limestone,
  },
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1 },
  gap: { flex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  icon: { width: 16, height: 16 },
}));
