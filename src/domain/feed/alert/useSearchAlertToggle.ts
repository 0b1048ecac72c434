import type { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { usePresentError } from '@/frame/usePresentError';
import { useProvideFeed } from '../FeedContext';
import { useSearchAlert } from './useSearchAlert';
import { useSearchAlertToast } from './useSearchAlertToast';

interface SearchAlertToggle {
  saveElement: LDSavedSearchElementName;
  removeElement: LDSavedSearchElementName;
  /** Runs once people have read that the alert is set. */
  onSaved?: () => void;
}

/** Search alert switch: sets the alert of the surrounding feed's search, or removes it, and says so. */
export function useSearchAlertToggle({ saveElement, removeElement, onSaved }: SearchAlertToggle) {
  const presentError = usePresentError();
  const isSet = Boolean(useProvideFeed().searchAlertId);
  const { loading, saveSearchAlert, removeSearchAlert } = useSearchAlert();
  const { showSearchAlertToast, showSearchAlertError } = useSearchAlertToast();

  async function remove() {
    try {
      await removeSearchAlert(removeElement);
      showSearchAlertToast();
    } catch (error) {
      presentError({ error });
    }
  }
  async function save() {
    try {
      await saveSearchAlert(saveElement);
      showSearchAlertToast({ searchSavedCallback: onSaved });
    } catch (error) {
      showSearchAlertError(error);
    }
  }

  return { isSet, loading, toggle: isSet ? remove : save };
}
