import { selectShowDeveloperSettings, toggleDeveloperSettings } from '@/state/slices/devSettings';
import { store, useAppDispatch } from '@/state/store';

const isShown = () => selectShowDeveloperSettings(store.getState());

/** Opens and closes the developers' sheet from anywhere. */
export function useDevSettingsNavigation() {
  const dispatch = useAppDispatch();
  return {
    navigateToDevSettings: () => {
      if (!isShown()) dispatch(toggleDeveloperSettings());
    },
    closeDevSettings: () => {
      if (isShown()) dispatch(toggleDeveloperSettings());
    },
  };
}
