import { useIntl } from 'react-intl';
import { useRenameSavedListMutation } from '@/graphql/generated/saved-lists';
import type { SavedListItem } from '@/navigation/routes/search';
import { useStatusAction } from '../useStatusAction';
import { itemsMessages as messages } from './items.messages';

/** Gives a list another name. Answers whether it has it. */
export function useEditSavedList({ id }: SavedListItem) {
  const { formatMessage } = useIntl();
  const runWithStatus = useStatusAction();
  const [renameList] = useRenameSavedListMutation();
  return (newName: string) =>
    runWithStatus({
      running: formatMessage(messages.editing),
      done: formatMessage(messages.edited),
      action: () =>
        renameList({
          variables: { savedListId: id, newName },
          update: (cache) => {
            cache.modify({
              id: cache.identify({ __typename: 'SavedList', id }),
              fields: { name: () => newName },
            });
          },
        }),
    });
}
