import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogPage } from '@/kit/core/dialog/DialogPage';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { Heart } from '@/kit/core/icons/Heart';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { CreateListRow } from './CreateListRow';
import { ListPicture } from './ListPicture';
import { type SavedListRecord, splitLists } from './savedList';
import { savesMessages as messages, savedToMessage, saveToMessage } from './saves.messages';

export interface SaveToListDialogProps {
  open: boolean;
  list: readonly SavedListRecord[];
  onClose: () => void;
  /** Creates a list; without it the dialog doesn't offer that. */
  onCreate?: () => void;
  /** The owner saves the item in the list, or takes it out. */
  onSelected: (list: SavedListRecord) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'save-to-list-dialog-title';
const PICTURE_WIDTH = 40;

/** In which lists an item is. Another item needs a dialog of its own, by its `key`. */
export function SaveToListDialog({
  open,
  list,
  onClose,
  onCreate,
  onSelected,
  testId,
  ref,
}: SaveToListDialogProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { paintbrushRed } = useTheme().palette.common;
  /** Pressed lists show their new state at once, before the owner has saved it. */
  const [pressed, setPressed] = useState<Record<string, boolean>>({});
  const { quickSaveList, ownLists } = splitLists(list);

  const row = (record: SavedListRecord) => {
    const { id, label, selected = false } = record;
    const isIn = pressed[id] ?? selected;
    return (
      <ListItem
        key={id}
        aria-label={formatMessage(isIn ? savedToMessage : saveToMessage, { label })}
        onClick={() => {
          setPressed({ ...pressed, [id]: !isIn });
          onSelected(record);
        }}
        cx={styles.row}
      >
        <Box cx={styles.picture}>
          {record.default ? <Heart htmlColor={paintbrushRed} /> : <ListPicture list={record} />}
        </Box>
        <ListItemContent>
          <Text noWrap>{label}</Text>
        </ListItemContent>
        {isIn && <CheckOutlined color="primary" />}
      </ListItem>
    );
  };

  return (
    <Dialog
      ref={ref}
      variant="drawer"
      gutterTop={false}
      fullScreen={useIsMobile()}
      open={open}
      onClose={onClose}
      aria-labelledby={TITLE_ID}
      BackdropProps={{ testId: testId && `backdrop-${testId}` }}
      testId={testId}
    >
      <DialogPage
        title={formatMessage(messages.saveToList)}
        titleId={TITLE_ID}
        onClose={onClose}
        scrollable
        testId={testId}
      >
        <Box>
          {quickSaveList && row(quickSaveList)}
          {onCreate && <CreateListRow onClick={onCreate} pictureWidth={PICTURE_WIDTH} />}
          {ownLists.map(row)}
        </Box>
      </DialogPage>
    </Dialog>
  );
}

const useStyles = makeStyles(() => ({
  row: { paddingHorizontal: 0 },
  picture: {
    width: PICTURE_WIDTH,
    height: PICTURE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
