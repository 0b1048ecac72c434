import {
  addDays,
  addMonths,
  eachDayOfInterval,
  endOfMonth,
  endOfWeek,
  isBefore,
  isSameDay,
  isSameMonth,
  startOfDay,
  startOfMonth,
  startOfWeek,
} from 'date-fns';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '../Box';
import { useChangeAnnouncement } from '../hooks/useChangeAnnouncement';
import { IconButton } from '../IconButton';
import { ChevronLeftOutlined } from '../icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '../icons/ChevronRightOutlined';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { CalendarDay } from './CalendarDay';
import { calendarMessages as messages } from './calendar.messages';
import { chooseDay, type DateRange } from './chooseDay';

export interface DateRangePickerProps extends BoxProps {
  dates: DateRange;
  /** Earlier days can't be chosen. */
  minDate?: Date;
  /** Lets people turn back to months without a day to choose. */
  allowDisabledDatesNavigation?: boolean;
  onChange: (range: Required<DateRange>) => void;
}

const firstWeek = startOfWeek(0);
const weekdays = Array.from({ length: 7 }, (_, day) => addDays(firstWeek, day));

/** A month's days, of which the first and the last of a range are pressed. */
export function DateRangePicker({
  dates,
  minDate,
  allowDisabledDatesNavigation = false,
  onChange,
  cx,
  ...props
}: DateRangePickerProps) {
  const styles = useStyles();
  const { formatMessage, formatDate } = useIntl();
  const [month, setMonth] = useState(() => startOfMonth(dates.startDate ?? minDate ?? new Date()));
  const firstDay = minDate && startOfDay(minDate);
  const canTurnBack = allowDisabledDatesNavigation || !firstDay || isBefore(firstDay, month);
  const { startDate, endDate = startDate } = dates;
  const title = formatDate(month, { month: 'long', year: 'numeric' });
  useChangeAnnouncement(title);

  return (
    <Box {...props} cx={[styles.root, cx]}>
      <Box cx={styles.head}>
        <IconButton
          aria-label={formatMessage(messages.previous)}
          disabled={!canTurnBack}
          onClick={() => setMonth(addMonths(month, -1))}
        >
          <ChevronLeftOutlined />
        </IconButton>
        <Text component="h3" variant="h6">
          {title}
        </Text>
        <IconButton aria-label={formatMessage(messages.next)} onClick={() => setMonth(addMonths(month, 1))}>
          <ChevronRightOutlined />
        </IconButton>
      </Box>
      <Box cx={styles.days}>
        {weekdays.map((day) => (
          <Box key={day.getDay()} aria-hidden cx={styles.cell}>
            <Text variant="tertiaryBody2" color="secondary" align="center">
              {formatDate(day, { weekday: 'short' })}
            </Text>
          </Box>
        ))}
        {eachDayOfInterval({ start: startOfWeek(month), end: endOfWeek(endOfMonth(month)) }).map((day) => (
          <Box key={day.getTime()} cx={styles.cell}>
            {isSameMonth(day, month) && (
              <CalendarDay
                day={day}
                disabled={Boolean(firstDay && isBefore(day, firstDay))}
                isStart={Boolean(startDate && isSameDay(day, startDate))}
                isEnd={Boolean(endDate && isSameDay(day, endDate))}
                isBetween={Boolean(startDate && endDate && day > startDate && day < endDate)}
                onClick={() => onChange(chooseDay(dates, day))}
              />
            )}
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  days: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing(0.25) },
  cell: { width: `${100 / 7}%` },
}));
