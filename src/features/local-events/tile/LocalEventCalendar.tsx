import type { LocalEventFragment } from '@/graphql/generated/events';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export const EVENT_CALENDAR_WIDTH = 64;
export const EVENT_CALENDAR_HEIGHT = 80;

/** The leaf of a calendar for the event's first day. */
export function LocalEventCalendar({ localEvent }: { localEvent: LocalEventFragment }) {
  const styles = useStyles();
  const { month, dayOfMonth, dayOfWeek } = localEvent.formattedDate ?? {};
  return (
    <Box cx={styles.root}>
      <Box cx={styles.month}>
        <Text variant="tertiaryBody1" cx={styles.monthName}>
          {month}
        </Text>
      </Box>
      <Text variant="h3">{dayOfMonth}</Text>
      <Text variant="tertiaryBody2" color="secondary">
        {dayOfWeek}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  root: {
    width: EVENT_CALENDAR_WIDTH,
    height: EVENT_CALENDAR_HEIGHT,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    overflow: 'hidden',
  },
  month: { alignSelf: 'stretch', alignItems: 'center', backgroundColor: palette.primary.main },
  monthName: { color: palette.primary.contrastText },
}));
