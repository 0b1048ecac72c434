import { useIntl } from 'react-intl';
import { GetSearchAlertsDocument, useDeleteSearchAlertByIdMutation } from '@/graphql/generated/search-alerts';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import type { ParamsOf } from '@/navigation/routes/route';
import type { FavoritesRoute } from '@/navigation/routes/search';
import { useStatusAction } from '../useStatusAction';
import { searchesMessages as messages } from './searches.messages';
import type { SavedSearch } from './useSavedSearches';

export type CreateExternalCacheUpdater = ParamsOf<
  typeof FavoritesRoute.SavedSearches
>['createExternalCacheUpdater'];

/** Asks whether to delete a search alert, and does so. */
export function useDeleteSavedSearch(
  { id, vertical }: SavedSearch,
  createExternalCacheUpdater: CreateExternalCacheUpdater,
) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const runWithStatus = useStatusAction();
  const [deleteAlert] = useDeleteSearchAlertByIdMutation();

  const confirm = () => {
    const updateFeed = createExternalCacheUpdater?.(id);
    return runWithStatus({
      running: formatMessage(messages.deleting),
      done: formatMessage(messages.deleted),
      action: () =>
        deleteAlert({
          variables: { id, source: vertical },
          update: (cache) => {
            cache.updateQuery({ query: GetSearchAlertsDocument, overwrite: true }, (data) => {
              const alerts = data?.searchAlerts?.alerts?.filter(({ alertId }) => alertId !== id);
              return alerts && { searchAlerts: { alerts } };
            });
            updateFeed?.(cache);
          },
        }),
    });
  };

  return () =>
    openAcknowledgeDialog({
      title: formatMessage(messages.deleteTitle),
      description: formatMessage(messages.deleteDescription),
      cancelable: true,
      action: { label: formatMessage(messages.deleteAction), destructive: true, onPress: confirm },
    });
}
