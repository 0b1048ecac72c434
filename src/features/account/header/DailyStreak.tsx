import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { CalendarOutlined } from '@/kit/core/icons/CalendarOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { dailyStreakMessage } from './header.messages';

/** On how many days in a row the user has been here. */
export function DailyStreak({ days }: { days: number | null | undefined }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  if (!days) return null;
  return (
    <Box cx={styles.root}>
      <CalendarOutlined fontSize="small" color="secondary" />
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(dailyStreakMessage, { days })}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), padding: spacing(0, 2, 1) },
}));
