import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useAction } from '@/frame/useAction';
import { useCreateNewListMutation, useRenameSavedListMutation } from '@/graphql/generated/saved-lists';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDInput, type LDInputHandle } from '@/kit/native/LDInput';
import type { SavedListForm } from '@/navigation/routes/search';
import { sheetMessages as messages } from './sheet.messages';

const { Click, Show } = AnalyticsActionType;
const { Close, CreateListDialogue, RenameListDialogue, Save } = SavedItemsScreenElement;

/** The field takes the focus once the sheet stands still. */
const PAUSE = 300;

interface CreateSavedListContentProps extends SavedListForm {
  /** The server has saved the name. */
  onSubmit: () => void;
}

/** Names a list of saved items. What was typed stays if the server refuses it. */
export function CreateSavedListContent({
  logButtonEvent,
  logDialogEvent,
  savedListId,
  savedListName = '',
  onListUpdated,
  onSubmit,
}: CreateSavedListContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const input = useRef<LDInputHandle>(null);
  const [name, setName] = useState(savedListName);
  const [createList] = useCreateNewListMutation();
  const [renameList] = useRenameSavedListMutation();

  const logShown = useEffectEvent(() => {
    logButtonEvent(Show, Close);
    logButtonEvent(Show, Save);
    logDialogEvent(Show, savedListId ? RenameListDialogue : CreateListDialogue);
  });
  useEffect(() => {
    logShown();
    const timer = setTimeout(() => input.current?.focus(), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  const { run: save, loading } = useAction(async () => {
    if (!name.trim()) return;
    logButtonEvent(Click, Save);
    if (savedListId) await renameList({ variables: { savedListId, newName: name } });
    else await createList({ variables: { name } });
    await onListUpdated?.(name);
    onSubmit();
  });

  return (
    <Box cx={styles.root}>
      <LDInput
        ref={input}
        title={formatMessage(messages.listName)}
        text={name}
        textChangeHandler={setName}
        autoCapitalize="words"
        returnKeyType="done"
        onSubmitEditing={save}
      />
      <Button variant="primary" size="large" loading={loading} disabled={!name} onClick={() => save()}>
        {formatMessage(messages.save)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2), paddingVertical: spacing(1) } }));
