import { useIntl } from 'react-intl';
import { useDeleteListingFromSavedListMutation } from '@/graphql/generated/saved-lists';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { writeListMembership } from '../lists/writeListMembership';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { useStatusAction } from '../useStatusAction';
import { itemsMessages as messages } from './items.messages';
import { useRemoveSimilarItemsAlertOnUnsaveListing } from './useRemoveSimilarItemsAlertOnUnsaveListing';
import type { SavedItem } from './useSavedItems';

/** Asks whether to take an item out of a list, and does so. */
export function useDeleteSavedListItem(savedListId: string) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const analytics = useFavoritesAnalytics();
  const runWithStatus = useStatusAction();
  const { handleUnsavedListing } = useRemoveSimilarItemsAlertOnUnsaveListing();
  const [deleteItem] = useDeleteListingFromSavedListMutation();

  async function confirm({ listingId }: SavedItem) {
    analytics.logDeleteInDeleteItemDialogueClickEvent();
    const variables = { savedListId, listingId };
    const isDeleted = await runWithStatus({
      running: formatMessage(messages.deleting),
      done: formatMessage(messages.deleted),
      action: () =>
        deleteItem({
          variables,
          update: (cache) => writeListMembership(cache, { ...variables, isSaved: false }),
        }),
    });
    // The item has left the list, whatever becomes of its alert.
    if (isDeleted) await handleUnsavedListing(listingId).catch(() => undefined);
  }

  return (item: SavedItem) => {
    analytics.logDeleteItemDialogueShowEvent();
    analytics.logDeleteInDeleteItemDialogueShowEvent();
    analytics.logCancelInDeleteItemDialogueShowEvent();
    openAcknowledgeDialog({
      title: formatMessage(messages.deleteTitle),
      description: formatMessage(messages.deleteDescription),
      cancelable: true,
      onCancel: analytics.logCancelInDeleteItemDialogueButtonClickEvent,
      action: {
        label: formatMessage(messages.deleteAction),
        destructive: true,
        onPress: () => confirm(item),
      },
    });
  };
}
