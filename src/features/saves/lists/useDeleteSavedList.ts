import { useIntl } from 'react-intl';
import { useDeleteSavedListMutation } from '@/graphql/generated/saved-lists';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import type { SavedListItem } from '@/navigation/routes/search';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { useStatusAction } from '../useStatusAction';
import { listsMessages as messages } from './lists.messages';

/** Asks whether to delete a list, and deletes it. */
export function useDeleteSavedList({ id }: SavedListItem, { onSuccess }: { onSuccess?: () => void } = {}) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const analytics = useFavoritesAnalytics();
  const runWithStatus = useStatusAction();
  const [deleteList] = useDeleteSavedListMutation({
    update: (cache) => {
      cache.evict({ id: cache.identify({ __typename: 'SavedList', id }) });
    },
  });

  async function confirm() {
    analytics.logDeleteInDeleteListDialogueClickEvent();
    const isDeleted = await runWithStatus({
      running: formatMessage(messages.deleting),
      done: formatMessage(messages.deleted),
      action: () => deleteList({ variables: { savedListId: id } }),
    });
    if (isDeleted) onSuccess?.();
  }

  return () => {
    analytics.logDeleteListDialogueShowEvent();
    analytics.logDeleteInDeleteListDialogueButtonShowEvent();
    analytics.logCancelInDeleteListDialogueButtonShowEvent();
    openAcknowledgeDialog({
      title: formatMessage(messages.deleteTitle),
      description: formatMessage(messages.deleteDescription),
      cancelable: true,
      onCancel: analytics.logCancelInDeleteListDialogueButtonClickEvent,
      action: { label: formatMessage(messages.deleteAction), destructive: true, onPress: confirm },
    });
  };
}
