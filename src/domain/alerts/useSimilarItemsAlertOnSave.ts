import { AlertStates } from '@/domain/feed/analytics/feedEvents';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useSimilarItemsAlertAnalytics } from './useSimilarItemsAlertAnalytics';

interface AlertOnSave {
  listingId: string | undefined;
  handleSaveSimilarItemsAlert: (options: { isItemSaveAction: true }) => void;
  handleRemoveSimilarItemsAlert: () => void;
  similarItemsAlertId: string | null | undefined;
}

/** Whoever saves an item also wants to hear of others like it, until no list holds the item any more. */
export function useSimilarItemsAlertOnSave({
  listingId,
  handleSaveSimilarItemsAlert,
  handleRemoveSimilarItemsAlert,
  similarItemsAlertId,
}: AlertOnSave) {
  const { screenName } = useScreen();
  const { trackSimilarItemsAlertOnSave } = useSimilarItemsAlertAnalytics(screenName, listingId);

  return useStableCallback((isSaved: boolean, savedListCount: number) => {
    if (isSaved && !similarItemsAlertId) {
      handleSaveSimilarItemsAlert({ isItemSaveAction: true });
      trackSimilarItemsAlertOnSave(AlertStates.SET);
    } else if (!isSaved && similarItemsAlertId && savedListCount === 0) {
      handleRemoveSimilarItemsAlert();
      trackSimilarItemsAlertOnSave(AlertStates.UNSET);
    }
  });
}
