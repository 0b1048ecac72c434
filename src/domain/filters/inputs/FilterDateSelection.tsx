import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { DateRangeSelection } from '../DateRangeSelection';
import { FilterListSelection } from '../FilterListSelection';
import { useFilter } from '../FilterProvider';
import { type DateFilter, FilterLabels, FilterType, type SelectionValue } from '../filter';
import { filterDateMessages as messages } from './filterDate.messages';

interface FilterDateSelectionProps {
  filter: DateFilter;
  onChange?: (values: SelectionValue[], isChosen: boolean) => void;
  /** The id of the element that names the filter. */
  titleId?: string;
  cx?: Cx;
  testId?: string;
}

/** Date filter: days by name, such as "This weekend", or from a calendar. */
export function FilterDateSelection({
  filter,
  onChange,
  titleId,
  cx,
  testId = 'FilterDateSelection',
}: FilterDateSelectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { getDataForDateFilter } = useFilter();
  const [isCalendarShown, setIsCalendarShown] = useState(false);
  const { selectedValues, aggregatedDisplayValues } = getDataForDateFilter(filter);
  const isCustom = selectedValues.some(({ label }) => label === FilterLabels.Custom);

  if (isCalendarShown) {
    return (
      <Box cx={cx} testId={testId}>
        <ScreenHeader
          variant="secondary"
          align="center"
          title={<Text variant="primaryBody1">{formatMessage(messages.calendarHeader)}</Text>}
          leftAction={
            <BackButton onClick={() => setIsCalendarShown(false)} testId={`${testId}-Internal-BackButton`} />
          }
        />
        <DateRangeSelection
          filter={filter}
          titleId={titleId}
          onChange={(value) => onChange?.([value], true)}
        />
      </Box>
    );
  }
  return (
    <Box cx={cx} testId={testId}>
      <FilterListSelection
        filter={{ ...filter, type: FilterType.FilterList }}
        titleId={titleId}
        onChange={onChange}
      />
      <Box cx={styles.custom}>
        <Button
          variant="flat"
          onClick={() => setIsCalendarShown(true)}
          testId={`${testId}-Internal-CustomDateButton`}
        >
          {formatMessage(messages.customDate)}
        </Button>
        {isCustom && <Text variant="primaryBody1">({aggregatedDisplayValues})</Text>}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  custom: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
