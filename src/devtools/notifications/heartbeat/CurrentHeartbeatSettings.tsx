import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { selectAblyState, selectHeartbeatInterval } from '@/state/slices/realtime';
import { useAppSelector } from '@/state/store';
import { heartbeatMessages as messages } from './heartbeat.messages';

const dateTime = {
  year: 'numeric',
  month: 'short',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
} as const;

export function CurrentHeartbeatSettings() {
  const styles = useStyles();
  const { formatMessage, formatNumber, formatDate } = useIntl();
  const { lastHeartbeatTime, useLocalHeartbeat, localHeartbeatInterval } = useAppSelector(selectAblyState);
  const interval = useAppSelector(selectHeartbeatInterval);
  const isOwn = useLocalHeartbeat && Boolean(localHeartbeatInterval);
  const seconds = formatNumber((interval ?? 0) / 1000, {
    style: 'unit',
    unit: 'second',
    unitDisplay: 'long',
    maximumFractionDigits: 1,
  });

  const rows = [
    {
      label: messages.lastHeartbeatTime,
      value: lastHeartbeatTime ? formatDate(lastHeartbeatTime, dateTime) : '-',
    },
    { label: messages.heartbeatInterval, value: interval && !isOwn ? `${seconds} (Statsig)` : seconds },
    {
      label: messages.nextHeartbeat,
      value: lastHeartbeatTime && interval ? formatDate(lastHeartbeatTime + interval, dateTime) : '-',
    },
  ];

  return (
    <Box>
      <Text component="h2" variant="h6">
        {formatMessage(messages.currentSettings)}
      </Text>
      <Box cx={styles.rows}>
        {rows.map(({ label, value }) => (
          <Text key={label.id}>{`${formatMessage(label)} ${value}`}</Text>
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ rows: { marginLeft: spacing(2) } }));
