import { useIntl } from 'react-intl';
import { ServiceStatus } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { myServicesMessages as messages } from './myServices.messages';
import type { OwnService } from './ownService';

interface ServiceListingTileLabelProps {
  status: OwnService['status'];
  daysLeft: number;
  testId?: string;
}

/** Whether customers find a service, and for how long. */
export function ServiceListingTileLabel({
  status,
  daysLeft,
  testId = 'ServiceListingTileLabel',
}: ServiceListingTileLabelProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { palette } = useTheme();
  const colors: Record<ServiceStatus, string> = {
    [ServiceStatus.Active]: palette.common.rorazodOrura,
    [ServiceStatus.Rejected]: palette.error.main,
    [ServiceStatus.Expired]: palette.error.main,
    [ServiceStatus.Pending]: palette.common.limestonePressed,
  };
  const value = status?.value ?? ServiceStatus.Pending;
  const left =
    daysLeft === 1 ? formatMessage(messages.dayLeft) : formatMessage(messages.daysLeft, { days: daysLeft });
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={[styles.bullet, { backgroundColor: colors[value] }]} />
      <Text variant="tertiaryBody2" noWrap cx={styles.text}>
        {`${status?.label ?? ''}${value === ServiceStatus.Active ? left : ''}`}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  bullet: { width: 10, height: 10, borderRadius: 5 },
  text: { flexShrink: 1 },
}));
