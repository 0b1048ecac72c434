import { useIntl } from 'react-intl';
import { useDeleteSavedListMutation } from '@/graphql/generated/saved-lists';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import type { SavedListItem } from '@/navigation/routes/search';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { useStatusAction } from '../useStatusAction';
import { listsMessages as messages } from './lists.messages';

interface DeletionOptions {
  onSuccess?: () => void;
  /** Reports of screens other than the saves. */
  log?: { shown: () => void; confirmed: () => void; cancelled: () => void };
}

function useFavoritesLog() {
  const analytics = useFavoritesAnalytics();
  return {
    shown: () => {
      analytics.logDeleteListDialogueShowEvent();
      analytics.logDeleteInDeleteListDialogueButtonShowEvent();
      analytics.logCancelInDeleteListDialogueButtonShowEvent();
    },
    confirmed: analytics.logDeleteInDeleteListDialogueClickEvent,
    cancelled: analytics.logCancelInDeleteListDialogueButtonClickEvent,
  };
}

/** Asks whether to delete a list, and deletes it. */
export function useDeleteSavedList({ id }: Pick<SavedListItem, 'id'>, options: DeletionOptions = {}) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const favoritesLog = useFavoritesLog();
  const { onSuccess, log = favoritesLog } = options;
  const runWithStatus = useStatusAction();
  const [deleteList] = useDeleteSavedListMutation({
    update: (cache) => {
      cache.evict({ id: cache.identify({ __typename: 'SavedList', id }) });
    },
  });

  async function confirm() {
    log.confirmed();
    const isDeleted = await runWithStatus({
      running: formatMessage(messages.deleting),
      done: formatMessage(messages.deleted),
      action: () => deleteList({ variables: { savedListId: id } }),
    });
    if (isDeleted) onSuccess?.();
  }

  return () => {
    log.shown();
    openAcknowledgeDialog({
      title: formatMessage(messages.deleteTitle),
      description: formatMessage(messages.deleteDescription),
      cancelable: true,
      onCancel: log.cancelled,
      action: { label: formatMessage(messages.deleteAction), destructive: true, onPress: confirm },
    });
  };
}
