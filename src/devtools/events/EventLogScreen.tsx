import { type ReactNode, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { Delete } from '@/kit/core/icons/Delete';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { SearchInput } from '@/kit/features/search/SearchInput';
import { DevSettingsScreen } from '../DevSettingsScreen';

interface EventLogScreenProps {
  title: string;
  searchTerm: string;
  onSearch: (term: string) => void;
  onClearEvents: () => void;
  testId: string;
  children: ReactNode;
}

/** The frame of a log that can be searched and emptied. */
export function EventLogScreen({
  title,
  searchTerm,
  onSearch,
  onClearEvents,
  testId,
  children,
}: EventLogScreenProps) {
  const field = useRef<TextInputInstance>(null);
  const [isSearching, setIsSearching] = useState(false);
  return (
    <DevSettingsScreen
      title={title}
      rightAction={
        <ActionIcon
          align="right"
          aria-label="Clear events"
          onClick={onClearEvents}
          testId={`${testId}HeaderClearButton`}
        >
          <Delete />
        </ActionIcon>
      }
      headerContent={
        <SearchInput
          id="eventSearch"
          placeholderText="Search events"
          value={searchTerm}
          onChange={onSearch}
          onClear={() => onSearch('')}
          showCancel={isSearching}
          onFocus={() => setIsSearching(true)}
          onBlur={() => setIsSearching(false)}
          onCancel={() => {
            setIsSearching(false);
            onSearch('');
            field.current?.blur();
          }}
          inputRef={field}
          testId={`${testId}Header`}
        />
      }
    >
      {children}
    </DevSettingsScreen>
  );
}
