import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Slider } from '@/kit/core/slider/Slider';
import { useFilter, useSelection } from './FilterProvider';
import type { SelectionValue, SliderFilter } from './filter';

interface FilterSliderSelectionProps {
  filter: SliderFilter;
  onChange?: (value: SelectionValue) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Choices in an order, such as distances, as the steps of a slider. */
export function FilterSliderSelection({ filter, onChange, testId, ref }: FilterSliderSelectionProps) {
  const { getDataForSliderFilter } = useFilter();
  const [, { replaceSelected }] = useSelection();
  const { id, title, options } = filter;
  const [chosen] = getDataForSliderFilter(filter).selectedValues;
  const step = options.findIndex(({ value }) => value === chosen?.value);

  function choose(index: number) {
    const option = options[index];
    if (!option) return;
    const value = { id, label: option.label, value: option.value };
    replaceSelected([value]);
    onChange?.(value);
  }

  return (
    <Slider
      ref={ref}
      aria-label={title}
      value={Math.max(0, step)}
      max={options.length - 1}
      step={1}
      marks={options}
      labelDisplay="on"
      onChange={(_, index) => typeof index === 'number' && choose(index)}
      testId={testId}
    />
  );
}
