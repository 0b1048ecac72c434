import { Experiments } from '@/kit/core/icons/Experiments';
import { useDevSettingsNavigation } from '../useDevSettingsNavigation';
import { DraggableButton } from './DraggableButton';
import { useAreFloatingButtonsShown } from './useAreFloatingButtonsShown';

const DEV_SETTINGS_TEST_ID = 'DevSettingsEntryPoint';

/** Floats over the app for the people who build and test it. */
export function DevSettingsEntryPoint() {
  const isVisible = useAreFloatingButtonsShown();
  const { navigateToDevSettings } = useDevSettingsNavigation();
  return (
    <DraggableButton
      visible={isVisible}
      onPress={navigateToDevSettings}
      aria-label="Developer Settings"
      testId={`${DEV_SETTINGS_TEST_ID}.experiments`}
    >
      <Experiments />
    </DraggableButton>
  );
}
