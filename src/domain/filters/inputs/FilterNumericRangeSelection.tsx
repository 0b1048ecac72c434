import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { formatMoneyWithRaw, MoneyTrimType } from '@/config/format/money';
import { FilterRange } from '@/kit/core/filter/FilterRange';
import type { Range } from '@/kit/core/filter/formatRange';
import { useNumericRangeValidation } from '@/kit/core/form/validation/useNumericRangeValidation';
import type { Cx } from '@/kit/core/theme/cx';
import { useFilter, useSelection } from '../FilterProvider';
import type { NumericRangeFilter, RangeEnd, SelectionValue } from '../filter';

interface FilterNumericRangeSelectionProps {
  filter: NumericRangeFilter;
  /** Hears both ends of the range, and whether either is set. */
  onChange?: (values: SelectionValue[], isSet: boolean) => void;
  onValidityChange?: (isValid: boolean) => void;
  submitOnChange?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const decimalKeyboard = { inputMode: 'decimal' } as const;

/** The amount in a money text as a plain number; nothing if a text holds none. */
function readAmount(text: string) {
  if (!text) return '';
  const amount = formatMoneyWithRaw(text, MoneyTrimType.NoTrim)?.rawMoney;
  return amount === undefined ? undefined : String(amount);
}

/** Range filter: from what to what, each of which may be left open. */
export function FilterNumericRangeSelection({
  filter,
  onChange,
  onValidityChange,
  submitOnChange,
  cx,
  testId,
  ref,
}: FilterNumericRangeSelectionProps) {
  const { getDataForNumericFilter } = useFilter();
  const [, { selectValue, clearValue }] = useSelection();
  const { id, units, minimumOption, maximumOption } = filter;
  const { minSelectedValue, maxSelectedValue } = getDataForNumericFilter(filter);
  const isMoney = units === '$';

  function store(end: RangeEnd, value: string) {
    const selected = { id, label: end.id, value };
    if (value) selectValue(selected);
    else clearValue(selected);
  }

  function change({ min, max }: Required<Range>) {
    const minimum = isMoney ? readAmount(min) : min;
    const maximum = isMoney ? readAmount(max) : max;
    if (minimum === undefined || maximum === undefined) return;
    store(minimumOption, minimum);
    store(maximumOption, maximum);
    onChange?.(
      [
        { id: minimumOption.id, label: minimumOption.label, value: minimum },
        { id: maximumOption.id, label: maximumOption.label, value: maximum },
      ],
      Boolean(minimum || maximum),
    );
  }

  return (
    <FilterRange
      ref={ref}
      cx={cx}
      id={id}
      value={{ min: minSelectedValue?.value, max: maxSelectedValue?.value }}
      validationSchema={useNumericRangeValidation(filter)}
      MinInputProps={decimalKeyboard}
      MaxInputProps={decimalKeyboard}
      formattedInputType={isMoney ? 'money' : undefined}
      submitOnChange={submitOnChange}
      onChange={change}
      onValidityChange={onValidityChange}
      testId={testId && `${testId}-FilterNumericRangeSelection-${id}`}
    />
  );
}
