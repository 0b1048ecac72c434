import { Text } from '@/kit/core/Text';
import { DevSettingsListItem } from '../DevSettingsListItem';
import { parseStorageValue } from './parseStorageValue';
import type { StorageEntry } from './stores';

/** Records of the client's cache would take seconds to lay out. */
const LONGEST_TEXT = 1000;

interface StorageListItemProps {
  entry: StorageEntry;
  onPaste: (text: string) => void;
  onDelete: () => void;
}

export const StorageListItem = ({ entry: { key, value }, ...actions }: StorageListItemProps) => (
  <DevSettingsListItem label={key} value={value} {...actions}>
    {value !== undefined && (
      <Text selectable variant="secondaryBody2">
        {value.length > LONGEST_TEXT
          ? 'Value is too long to display'
          : JSON.stringify(parseStorageValue(value), null, 8)}
      </Text>
    )}
  </DevSettingsListItem>
);
