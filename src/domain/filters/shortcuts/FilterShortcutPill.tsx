import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { ActiveItem, ActiveList } from '@/kit/core/dropdown/ActiveList';
import { Dropdown } from '@/kit/core/dropdown/Dropdown';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { ChevronDownOutlinedSmall } from '@/kit/core/icons/ChevronDownOutlinedSmall';
import { ChevronUpDown } from '@/kit/core/icons/ChevronUpDown';
import { Text } from '@/kit/core/Text';
import { PillButton } from '../bar/PillButton';
import { useFilter } from '../FilterProvider';
import { type Filter, FilterTargetNames, isFilterList } from '../filter';
import { shortcutMessages as messages } from './shortcuts.messages';

interface FilterShortcutPillProps {
  filter: Filter;
  onClick: () => void;
  /** Hears the option chosen in a list, which then opens below the pill. */
  onChoose?: (value: string) => void;
  isOpen: boolean;
  onClose: () => void;
  testId?: string;
}

const SMALL = { width: 16, height: 16 };

/** A filter's pill, which shows whether anything is chosen in it. */
export function FilterShortcutPill({
  filter,
  onClick,
  onChoose,
  isOpen,
  onClose,
  testId,
}: FilterShortcutPillProps) {
  const { formatMessage } = useIntl();
  const { isFilterDefault } = useFilter();
  const [pill, setPill] = useState<ViewInstance | null>(null);
  const hasOptions = onChoose !== undefined && isFilterList(filter);
  return (
    <>
      <PillButton
        ref={setPill}
        label={filter.shortcut?.label ?? ''}
        isActive={!isFilterDefault(filter, { checkIfFilterIsTreatedAsDefault: true })}
        icon={
          filter.id === FilterTargetNames.SORT ? (
            <ChevronUpDown titleAccess={formatMessage(messages.sorted)} cx={SMALL} />
          ) : (
            <ChevronDownOutlinedSmall cx={SMALL} />
          )
        }
        aria-expanded={hasOptions ? isOpen : undefined}
        onClick={onClick}
        testId={testId}
      />
      {hasOptions && (
        <Dropdown open={isOpen} anchorEl={pill} onClose={onClose}>
          <ActiveList title={filter.title} autoFocusItem>
            {filter.options.map(({ label, value, defaultSelected, selected }) => (
              <ActiveItem
                key={value}
                aria-selected={selected}
                onClick={() => {
                  onChoose(value);
                  if (!filter.multiSelect) onClose();
                }}
              >
                <Text variant="secondaryBody2">{defaultSelected ? `${label} (default)` : label}</Text>
                {selected && <CheckOutlined cx={SMALL} />}
              </ActiveItem>
            ))}
          </ActiveList>
        </Dropdown>
      )}
    </>
  );
}
