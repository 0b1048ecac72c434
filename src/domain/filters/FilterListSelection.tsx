import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { View } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Checkbox, Radio } from '@/kit/core/form/Choice';
import { Input } from '@/kit/core/form/Input';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useFilter, useSelection } from './FilterProvider';
import type { FilterOption, ListFilter, SelectionValue } from './filter';
import { filtersMessages as messages } from './filters.messages';

interface FilterListSelectionProps {
  filter: ListFilter;
  /** Told what is chosen now, and whether the pressed option is. */
  onChange?: (values: SelectionValue[], isChosen: boolean) => void;
  /** The element that names the list. */
  titleId?: string;
  testId?: string;
  ref?: Ref<View>;
}

/** The options of a filter, one or several to choose. */
export function FilterListSelection({ filter, onChange, titleId, testId, ref }: FilterListSelectionProps) {
  const { id, options, multiSelect = false, showSelectAll = false, search = false } = filter;
  const { formatMessage } = useIntl();
  const { getDataForListFilter } = useFilter();
  const [, { replaceSelected, clearAllValues }] = useSelection();
  const [typed, setTyped] = useState('');
  const { selectedValues } = getDataForListFilter(filter);
  const isChosen = ({ value }: FilterOption) => selectedValues.some((chosen) => chosen.value === value);
  const hasAll = options.every(isChosen);

  function choose(chosen: FilterOption[], isPressedChosen: boolean) {
    const values = chosen.map(({ label, value }) => ({ id, label, value }));
    // Also an option that stands already is a new choice: whoever waits for one goes on.
    if (values.length > 0) replaceSelected(values);
    else clearAllValues({ id });
    onChange?.(values, isPressedChosen);
  }

  const toggle = (option: FilterOption) =>
    choose(
      options.filter((other) => (other === option ? !isChosen(option) : isChosen(other))),
      !isChosen(option),
    );

  const wanted = typed.trim().toLowerCase();
  return (
    <Box
      ref={ref}
      role={multiSelect ? 'group' : 'radiogroup'}
      aria-labelledby={titleId}
      aria-label={filter.title}
      testId={testId}
    >
      {search && (
        <Input
          aria-label={formatMessage(messages.search)}
          placeholder={formatMessage(messages.search)}
          value={typed}
          onChange={({ target }) => setTyped(target.value)}
        />
      )}
      {multiSelect && showSelectAll && !wanted && (
        <Checkbox checked={hasAll} onChange={() => choose(hasAll ? [] : options, !hasAll)}>
          <Text>{formatMessage(messages.all)}</Text>
        </Checkbox>
      )}
      {options
        .filter(({ label }) => label.toLowerCase().includes(wanted))
        .map((option) =>
          multiSelect ? (
            <Checkbox key={option.value} checked={isChosen(option)} onChange={() => toggle(option)}>
              <OptionText {...option} />
            </Checkbox>
          ) : (
            <Radio
              key={option.value}
              value={option.value}
              checked={isChosen(option)}
              onChange={() => choose([option], true)}
            >
              <OptionText {...option} />
            </Radio>
          ),
        )}
    </Box>
  );
}

function OptionText({ label, subLabel }: FilterOption) {
  const styles = useStyles();
  return (
    <Box cx={styles.texts}>
      <Text>{label}</Text>
      {subLabel && (
        <Text variant="secondaryBody2" color="secondary">
          {subLabel}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  texts: { flex: 1, minWidth: 0, paddingVertical: spacing(1) },
}));
