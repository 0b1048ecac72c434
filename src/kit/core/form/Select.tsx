import { useState } from 'react';
import type { ViewInstance } from 'react-native';
import { ActiveItem, ActiveList } from '../dropdown/ActiveList';
import { Dropdown } from '../dropdown/Dropdown';
import { CheckOutlined } from '../icons/CheckOutlined';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { useFieldDescription } from './FieldMessagesContext';
import { type FieldEvent, fieldEvent } from './fieldEvent';
import { MenuBox } from './MenuBox';

export interface SelectOption {
  value: string;
  label: string;
}

export interface SelectProps {
  'aria-label': string;
  id?: string;
  name?: string;
  value?: string;
  /** Text shown until something is chosen. */
  placeholder?: string;
  options: readonly SelectOption[];
  error?: boolean;
  disabled?: boolean;
  fullWidth?: boolean;
  onChange?: (event: FieldEvent, value: string) => void;
  /** Called once the list has closed, with a choice or without one. */
  onBlur?: (event: FieldEvent) => void;
  cx?: Cx;
  testId?: string;
}

/** A choice of one option from a list that opens at a press. */
export function Select({
  'aria-label': label,
  name,
  value,
  placeholder,
  options,
  onChange,
  onBlur,
  testId,
  ...props
}: SelectProps) {
  const description = useFieldDescription();
  const [anchor, setAnchor] = useState<ViewInstance | null>(null);
  const [open, setOpen] = useState(false);
  const chosen = options.find((option) => option.value === value);

  const close = (choice = value) => {
    setOpen(false);
    if (choice !== undefined && choice !== value) onChange?.(fieldEvent(name, choice), choice);
    else onBlur?.(fieldEvent(name, value ?? ''));
  };

  return (
    <>
      <MenuBox
        {...description}
        {...props}
        ref={setAnchor}
        aria-label={chosen ? `${label}, ${chosen.label}` : label}
        aria-haspopup="menu"
        aria-expanded={open}
        value={chosen?.label ?? placeholder}
        onClick={() => setOpen(true)}
        testId={testId}
      />
      <Dropdown
        open={open}
        anchorEl={anchor}
        onClose={() => close()}
        fitsAnchor
        testId={testId && `${testId}Dropdown`}
      >
        <ActiveList title={label} autoFocusItem>
          {options.map((option) => (
            <ActiveItem
              key={option.value}
              aria-current={option === chosen || undefined}
              aria-selected={option === chosen}
              onClick={() => close(option.value)}
            >
              <Text cx={{ flex: 1 }}>{option.label}</Text>
              {option === chosen && <CheckOutlined color="primary" />}
            </ActiveItem>
          ))}
        </ActiveList>
      </Dropdown>
    </>
  );
}
