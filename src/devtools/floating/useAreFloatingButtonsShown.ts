import { selectIsDevSettingsFabEnabled, selectShowDeveloperSettings } from '@/state/slices/devSettings';
import { useAppSelector } from '@/state/store';

/** The menu hides the floating buttons all together, and they would cover the switches of the open sheet. */
export function useAreFloatingButtonsShown() {
  const isEnabled = useAppSelector(selectIsDevSettingsFabEnabled);
  const isSheetOpen = useAppSelector(selectShowDeveloperSettings);
  return isEnabled && !isSheetOpen;
}
