import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { useFilter } from '../FilterProvider';
import { type FilterGroup, keyOfGroup } from './filterGroup';
import { PillButton } from './PillButton';

interface FilterBarPillProps {
  filterGroup: FilterGroup;
  onClick: (filterGroup: FilterGroup) => void;
  testId?: string;
}

/** A pill for some filters, which shows whether anything is chosen in them. */
export function FilterBarPill({
  filterGroup,
  onClick,
  testId = `${keyOfGroup(filterGroup)}-pill`,
}: FilterBarPillProps) {
  const { isFilterDefault } = useFilter();
  const isActive = !filterGroup.every((filter) =>
    isFilterDefault(filter, { checkIfFilterIsTreatedAsDefault: true }),
  );
  return (
    <PillButton
      label={filterGroup.map(({ shortcut }) => shortcut?.label ?? '').join(' / ')}
      isActive={isActive}
      icon={<ChevronDownOutlined cx={{ width: 16, height: 16 }} />}
      onClick={() => onClick(filterGroup)}
      testId={testId}
    />
  );
}
