import { useIntl } from 'react-intl';
import { LDDateFormatter, MON_DATE_YEAR_FORMAT } from '@/config/format/LDDateFormatter';
import { formatMoney } from '@/config/format/money';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Success } from '@/kit/core/icons/Success';
import { Warning } from '@/kit/core/icons/Warning';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import {
  buyReportLabelMessage,
  buyReportMessage,
  hasAccidentsMessage,
  hasSalvageRecordMessage,
  historyByMessage,
  noAccidentsMessage,
  noSalvageRecordMessage,
  openReportMessage,
  vehicleHistoryTitleMessage,
} from './itemVehicleHistory.messages';

/** The only provider that tells its findings outside of the report. */
const TELLING_PROVIDER = 'VinAudit';

export interface ItemVehicleHistoryProps {
  provider: { name: string; logoUrl?: string | null };
  salvageRecord: boolean;
  accidents: number;
  /** Price of the whole report, in dollars. */
  price?: number;
  /** In seconds since 1970, or as text. */
  date?: number | string | null;
  onBuyReportClicked?: () => void;
  testId?: string;
}

/** What is known of a car's past, and where to read more. */
export function ItemVehicleHistory({
  provider: { name, logoUrl },
  salvageRecord,
  accidents,
  price,
  date,
  onBuyReportClicked,
  testId,
}: ItemVehicleHistoryProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const provider = { provider: name };
  const report = { ...provider, price: formatMoney(price) };
  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h6" component="h2">
        {formatMessage(vehicleHistoryTitleMessage)}
      </Text>
      {logoUrl && (
        <ButtonBase
          aria-label={formatMessage(openReportMessage, provider)}
          disabled={!onBuyReportClicked}
          onClick={onBuyReportClicked}
          cx={styles.logo}
        >
          <Image src={logoUrl} resizeMode="contain" cx={styles.picture} />
        </ButtonBase>
      )}
      {name === TELLING_PROVIDER && (
        <>
          <Finding
            isBad={salvageRecord}
            text={formatMessage(salvageRecord ? hasSalvageRecordMessage : noSalvageRecordMessage, provider)}
          />
          <Finding
            isBad={accidents > 0}
            text={
              accidents > 0
                ? formatMessage(hasAccidentsMessage, { ...provider, accidents })
                : formatMessage(noAccidentsMessage)
            }
          />
        </>
      )}
      {onBuyReportClicked && Boolean(price) && (
        <Link
          variant="secondaryBody1"
          aria-label={formatMessage(buyReportLabelMessage, report)}
          onClick={onBuyReportClicked}
        >
          {formatMessage(buyReportMessage, report)}
        </Link>
      )}
      {Boolean(date) && (
        <Text variant="tertiaryBody2" color="secondary">
          {formatMessage(historyByMessage, {
            ...provider,
            date: LDDateFormatter.format(date, MON_DATE_YEAR_FORMAT),
          })}
        </Text>
      )}
    </Box>
  );
}

function Finding({ isBad, text }: { isBad: boolean; text: string }) {
  const styles = useStyles();
  return (
    <Box cx={styles.finding}>
      {isBad ? <Warning color="error" /> : <Success color="primary" />}
      <Text cx={styles.text}>{text}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  logo: { width: 120, height: 48 },
  picture: { flex: 1, backgroundColor: 'transparent' },
  finding: { flexDirection: 'row', gap: spacing(1) },
  text: { flexShrink: 1 },
}));
