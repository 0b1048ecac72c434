import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ListingExpandedHoursProps {
  /** Opening hours by day, as ready texts; of several only the first is shown. */
  hours: readonly { day: string; hours: readonly string[] }[];
}

/** The opening hours of a whole week. */
export function ListingExpandedHours({ hours: days }: ListingExpandedHoursProps) {
  const styles = useStyles();
  return days.map(({ day, hours }) => (
    <Box key={day} cx={styles.day}>
      <Text variant="secondaryBody2" cx={styles.dayName}>
        {day}
      </Text>
      <Text variant="secondaryBody2">{hours[0]}</Text>
    </Box>
  ));
}

const useStyles = makeStyles(() => ({
  day: { flexDirection: 'row' },
  dayName: { width: 100 },
}));
