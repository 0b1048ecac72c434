import { useId, useRef } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import type { FilterSelectionOption } from '@/kit/core/filter/FilterSelectionInput';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { datesMessages as messages } from './dates.messages';

const ROW_HEIGHT = 48;
const SHOWN_ROWS = 6;

interface TimeRangeSelectorProps {
  startTime: string;
  endTime: string;
  setStartTime: (value: string) => void;
  setEndTime: (value: string) => void;
  startTimeOptions: readonly FilterSelectionOption[];
  endTimeOptions: readonly FilterSelectionOption[];
}

/** When an event begins and ends, side by side. */
export function TimeRangeSelector(props: TimeRangeSelectorProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <TimeList
        title={formatMessage(messages.start)}
        value={props.startTime}
        options={props.startTimeOptions}
        onChange={props.setStartTime}
      />
      <TimeList
        title={formatMessage(messages.end)}
        value={props.endTime}
        options={props.endTimeOptions}
        onChange={props.setEndTime}
      />
    </Box>
  );
}

interface TimeListProps {
  title: string;
  value: string;
  options: readonly FilterSelectionOption[];
  onChange: (value: string) => void;
}

function TimeList({ title, value, options, onChange }: TimeListProps) {
  const styles = useStyles();
  const titleId = useId();
  const list = useRef<ScrollViewInstance>(null);
  const chosen = options.findIndex((option) => option.value === value);

  /** Begins with the present choice in the middle. */
  const showChosen = () =>
    list.current?.scrollTo({
      y: Math.max(0, chosen - Math.floor(SHOWN_ROWS / 2)) * ROW_HEIGHT,
      animated: false,
    });

  return (
    <Box cx={styles.column}>
      <Text id={titleId} variant="primaryBody1" align="center">
        {title}
      </Text>
      <ScrollView ref={list} nestedScrollEnabled onContentSizeChange={showChosen} style={styles.list}>
        <Box role="radiogroup" aria-labelledby={titleId}>
          {options.map((option) => {
            const isChosen = option.value === value;
            return (
              <ButtonBase
                key={option.id}
                role="radio"
                aria-checked={isChosen}
                onClick={() => onChange(option.value)}
                cx={[styles.time, isChosen && styles.chosen]}
              >
                <Text variant={isChosen ? 'primaryBody1' : 'primaryBody2'}>{option.label}</Text>
              </ButtonBase>
            );
          })}
        </Box>
      </ScrollView>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { flexDirection: 'row', gap: spacing(2) },
  column: { flex: 1, gap: spacing(1) },
  list: { height: SHOWN_ROWS * ROW_HEIGHT },
  time: {
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
  },
  chosen: { backgroundColor: palette.common.rorazodOruraHighlight },
}));
