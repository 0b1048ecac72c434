import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { useFilter, useSelection } from '../FilterProvider';
import type { ListFilter } from '../filter';
import { PillButton } from './PillButton';

interface BooleanPillFiltersProps {
  /** Boolean filters have one option each, which is on or off. */
  booleanFilters: readonly ListFilter[];
  onApply: (params: SearchParamUpdates) => void;
}

/** Filters that a press switches on and off. */
export function BooleanPillFilters({ booleanFilters, onApply }: BooleanPillFiltersProps) {
  const { getDataForListFilter } = useFilter();
  const [, { replaceSelected, clearAllValues }] = useSelection();

  return booleanFilters.map((filter) => {
    const { id, title, shortcut, options } = filter;
    const isOn = getDataForListFilter(filter).selectedValues.length > 0;

    function toggle() {
      const [option] = options;
      if (!option) return;
      if (isOn) clearAllValues({ id });
      else replaceSelected([{ id, label: option.label, value: option.value }]);
      onApply({ [id]: isOn ? undefined : option.value });
    }

    return (
      <PillButton
        key={id}
        label={shortcut?.label ?? title}
        isActive={isOn}
        aria-pressed={isOn}
        onClick={toggle}
        testId={`${id}-pill`}
      />
    );
  });
}
