import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard, type TextInputInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Input } from '@/kit/core/form/Input';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { listsMessages as messages } from './lists.messages';

export interface SavedListFormHandle {
  open: () => void;
  clear: () => void;
}

interface SavedListFormModalProps {
  title: string;
  initialValue?: string;
  onSubmit: (name: string) => Promise<unknown>;
  /** Deletes the list, if it exists already. */
  onDelete?: (name: string) => Promise<unknown>;
  onClose: () => void;
  ref?: Ref<SavedListFormHandle>;
}

/** A sheet in which a list of saved items gets its name. It is open as long as it is mounted. */
export function SavedListFormModal({
  title,
  initialValue = '',
  onSubmit,
  onDelete,
  onClose,
  ref,
}: SavedListFormModalProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const analytics = useFavoritesAnalytics();
  const [name, setName] = useState(initialValue);
  const sheet = useRef<BottomSheetHandle>(null);
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.expand(), clear: () => setName('') }));

  useOnFocus(() => {
    if (onDelete) {
      analytics.logRenameListDialogueShowEvent();
      analytics.logDeleteListDialogButtonShowEvent();
    } else analytics.logCreateListDialogueShowEvent();
    analytics.logSaveButtonShowEvent();
  });

  // The sheet closes first: what the server may ask before it agrees, such as a code, would open below it.
  const { run: save, loading } = useSingleAction(async () => {
    sheet.current?.close();
    await onSubmit(name);
    analytics.logSaveButtonClickEvent();
  });

  const { run: deleteList } = useSingleAction(async () => {
    sheet.current?.close();
    analytics.logDeleteListDialogButtonClickEvent();
    await onDelete?.(name);
  });

  function leave() {
    if (onDelete) analytics.logCancelInRenameDialogueButtonClickEvent();
    else analytics.logCloseInCreateListDialogueButtonClickEvent();
    onClose();
    Keyboard.dismiss();
  }

  const canSave = name !== '' && name !== initialValue;
  return (
    <BottomSheetModal
      ref={sheet}
      name=""
      ScreenHeaderProps={{ title }}
      BottomSheetProps={{ onClose: leave, onChange: (index) => index === 0 && input.current?.focus() }}
    >
      <Box cx={styles.root}>
        <Input
          inputRef={input}
          aria-label={formatMessage(messages.listName)}
          value={name}
          onChange={({ target }) => setName(target.value)}
          returnKeyType="done"
          onSubmitEditing={() => canSave && save()}
          testId="SavedListFormModal.input"
        />
        <Button variant="primary" size="large" disabled={!canSave} loading={loading} onClick={() => save()}>
          {formatMessage(messages.save)}
        </Button>
        {onDelete && (
          <Button size="small" variant="flat" disabled={!name} onClick={() => deleteList()}>
            {formatMessage(messages.deleteList)}
          </Button>
        )}
      </Box>
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2), paddingVertical: spacing(1) } }));
