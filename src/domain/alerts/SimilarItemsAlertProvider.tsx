import { type PropsWithChildren, useRef } from 'react';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { usePresentError } from '@/frame/usePresentError';
import { useGetSimilarListingsAlertIdQuery } from '@/graphql/generated/similar-items-alert';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useIsLoggedIn } from '@/state/session/session';
import { SimilarItemsAlertContext } from './SimilarItemsAlertContext';
import {
  SIMILAR_ITEMS_ALERT_CONFLICT_ERROR_MESSAGE,
  SIMILAR_ITEMS_ALERT_LIMIT_REACHED_ERROR_MESSAGE,
  TEMP_ID,
} from './searchAlertConstants';
import { useSavedItemNotificationRequest } from './useSavedItemNotificationRequest';
import { useSimilarItemsAlert } from './useSimilarItemsAlert';
import { useSimilarItemsAlertOnSave } from './useSimilarItemsAlertOnSave';
import { useSimilarItemsAlertToast } from './useSimilarItemsAlertToast';

interface SimilarItemsAlertProviderProps extends PropsWithChildren {
  listingId?: string;
}

/** Gives the alert for items like one listing to all below, and says at the nearest toast host what becomes of it. */
export function SimilarItemsAlertProvider({ listingId, children }: SimilarItemsAlertProviderProps) {
  const isLoggedIn = useIsLoggedIn();
  const { data } = useGetSimilarListingsAlertIdQuery({
    variables: { listingId: listingId ?? '' },
    skip: !isLoggedIn || !listingId,
  });
  const record = data?.similarListingAlert ?? undefined;
  const similarItemsAlertId = record?.alertId;
  const alert = useSimilarItemsAlert(listingId, record);
  const toasts = useSimilarItemsAlertToast({ ...alert, similarItemsAlertId });
  const presentError = usePresentError();
  const { requestPushNotificationPermission } = useSavedItemNotificationRequest();
  /** Unwanted alerts: the item left its last list while its alert was still being set. */
  const isUnwanted = useRef(false);

  const remove = (id: string | null | undefined) =>
    alert.removeSimilarItemsAlert(id).then(toasts.showAlertRemovedToast, () => undefined);

  const removeSimilarItemsAlert = useStableCallback(() => {
    if (similarItemsAlertId === TEMP_ID) isUnwanted.current = true;
    else remove(similarItemsAlertId);
  });

  const showFailure = (error: unknown) => {
    const { message } = GraphGQLErrorParser(error);
    if (message === SIMILAR_ITEMS_ALERT_CONFLICT_ERROR_MESSAGE) toasts.showSaveConflictToast();
    else if (message === SIMILAR_ITEMS_ALERT_LIMIT_REACHED_ERROR_MESSAGE) toasts.showSaveLimitReachedToast();
    else presentError({ error });
  };

  const saveSimilarItemsAlert = useStableCallback(async ({ isItemSaveAction = false } = {}) => {
    isUnwanted.current = false;
    try {
      const id = await alert.saveSimilarItemsAlert(isItemSaveAction);
      if (isUnwanted.current) await remove(id);
      else toasts.showAlertSavedToast(isItemSaveAction ? requestPushNotificationPermission : undefined);
    } catch (error) {
      // Failed alerts aren't shown to people who only saved an item: they never asked for one.
      if (!isItemSaveAction) showFailure(error);
    }
  });

  const followSaves = useSimilarItemsAlertOnSave({
    listingId,
    handleSaveSimilarItemsAlert: saveSimilarItemsAlert,
    handleRemoveSimilarItemsAlert: removeSimilarItemsAlert,
    similarItemsAlertId,
  });
  const handleItemSaveStateChanged = useStableCallback((isSaved: boolean, savedListCount: number) => {
    if (isSaved) isUnwanted.current = false;
    followSaves(isSaved, savedListCount);
  });

  return (
    <SimilarItemsAlertContext
      value={{
        loading: alert.loading,
        similarItemsAlertId,
        saveSimilarItemsAlert,
        removeSimilarItemsAlert,
        handleItemSaveStateChanged,
      }}
    >
      {children}
    </SimilarItemsAlertContext>
  );
}
