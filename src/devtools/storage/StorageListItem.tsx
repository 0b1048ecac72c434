import { DevSettingsListItem } from '../DevSettingsListItem';
import { JsonText } from '../JsonText';
import { parseStorageValue } from './parseStorageValue';
import type { StorageEntry } from './stores';

interface StorageListItemProps {
  entry: StorageEntry;
  onPaste: (text: string) => void;
  onDelete: () => void;
}

export const StorageListItem = ({ entry: { key, value }, ...actions }: StorageListItemProps) => (
  <DevSettingsListItem label={key} value={value} {...actions}>
    {value !== undefined && <JsonText data={parseStorageValue(value)} length={value.length} />}
  </DevSettingsListItem>
);
