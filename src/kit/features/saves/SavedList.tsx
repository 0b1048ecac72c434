import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { CreateListRow } from './CreateListRow';
import { ListPicture } from './ListPicture';
import { PICTURE_WIDTH, SavesRow } from './SavesRow';
import { type SavedListRecord, splitLists } from './savedList';
import { itemCountMessage } from './saves.messages';

export interface SavedListProps {
  list: readonly SavedListRecord[];
  /** Creates a list; without it that isn't offered. */
  onCreate?: () => void;
  onSelected: (list: SavedListRecord) => void;
  /** Null for lists that can't be taken away. The quick-save list never can. */
  onDelete: ((list: SavedListRecord) => void) | null;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** The lists in which somebody saves items. */
export function SavedList({ list, onCreate, onSelected, onDelete, testId, ref }: SavedListProps) {
  const { formatMessage } = useIntl();
  const { quickSaveList, ownLists } = splitLists(list);
  const row = (record: SavedListRecord) => (
    <SavesRow
      key={record.id}
      title={record.label}
      caption={formatMessage(itemCountMessage, { count: record.itemCount })}
      picture={<ListPicture list={record} />}
      onSelect={() => onSelected(record)}
      onDelete={onDelete && !record.default ? () => onDelete(record) : undefined}
    />
  );
  return (
    <Box ref={ref} testId={testId}>
      {onCreate && <CreateListRow onClick={onCreate} pictureWidth={PICTURE_WIDTH} />}
      {quickSaveList && row(quickSaveList)}
      {ownLists.map(row)}
    </Box>
  );
}
