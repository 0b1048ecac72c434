import { Experiments } from '@/kit/core/icons/Experiments';
import { useDevSettingsNavigation } from '../useDevSettingsNavigation';
import { DraggableButton } from './DraggableButton';
import { useAreFloatingButtonsShown } from './useAreFloatingButtonsShown';

const DEV_SETTINGS_TEST_ID = 'DevSettingsEntryPoint';

/** The button that opens the developers' sheet: it floats over the app. */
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
