import { useIntl } from 'react-intl';
import { MyLocalEventStatus } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { myEventsMessages as messages, postedMessage } from './myEvents.messages';
import type { MyLocalEvent } from './useGetMyLocalEventData';

/** Whether an event still lies ahead, and since when others see it. */
export function MyLocalEventStatusLabel({
  status,
  createdDate,
}: Pick<MyLocalEvent, 'status' | 'createdDate'>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { common } = useTheme().palette;
  const looks = {
    [MyLocalEventStatus.Active]: { color: common.rorazodOrura, label: messages.active },
    [MyLocalEventStatus.Inactive]: { color: common.limestonePressed, label: messages.ended },
    [MyLocalEventStatus.Unknown]: undefined,
  };
  const look = status ? looks[status] : undefined;
  return (
    <Box cx={styles.root}>
      {look && (
        <Box cx={styles.status}>
          <Box cx={[styles.dot, { backgroundColor: look.color }]} />
          <Text variant="tertiaryBody2">{formatMessage(look.label)}</Text>
        </Box>
      )}
      {createdDate && (
        <Text variant="tertiaryBody2" color="secondary" cx={styles.posted}>
          {formatMessage(postedMessage, { date: createdDate })}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center' },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  dot: { width: 10, height: 10, borderRadius: 5 },
  posted: { marginLeft: 'auto' },
}));
