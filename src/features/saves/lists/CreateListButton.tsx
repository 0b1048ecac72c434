import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useCreateNewListMutation } from '@/graphql/generated/saved-lists';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { useStatusAction } from '../useStatusAction';
import { listsMessages as messages } from './lists.messages';
import { type SavedListFormHandle, SavedListFormModal } from './SavedListFormModal';

interface CreateListButtonProps {
  onCreated: () => void;
  testId?: string;
}

/** Makes a new list of saved items. */
export function CreateListButton({ onCreated, testId }: CreateListButtonProps) {
  const { formatMessage } = useIntl();
  const { logCreateListButtonShowEvent, logCreateListButtonClickEvent } = useFavoritesAnalytics();
  const runWithStatus = useStatusAction();
  const [createList] = useCreateNewListMutation();
  const [isFormShown, setIsFormShown] = useState(false);
  const form = useRef<SavedListFormHandle>(null);
  useOnFocus(logCreateListButtonShowEvent);

  async function create(name: string) {
    const isCreated = await runWithStatus({
      running: formatMessage(messages.creating),
      done: formatMessage(messages.created),
      action: () => createList({ variables: { name } }),
    });
    if (isCreated) onCreated();
    form.current?.clear();
  }

  return (
    <Box>
      <Divider />
      <Button
        variant="flat"
        startIcon={PlusOutlined}
        onClick={() => {
          logCreateListButtonClickEvent();
          setIsFormShown(true);
        }}
        cx={{ alignSelf: 'flex-start' }}
        testId={testId}
      >
        {formatMessage(messages.createList)}
      </Button>
      {isFormShown && (
        <SavedListFormModal
          ref={form}
          title={formatMessage(messages.createList)}
          onSubmit={create}
          onClose={() => setIsFormShown(false)}
        />
      )}
    </Box>
  );
}
