import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { LDGoogleAdManager } from '@/platform/services/adManager';
import { selectShowFloatingGoogleButton } from '@/state/slices/adsDevSettings';
import { useAppSelector } from '@/state/store';
import { DraggableButton } from './DraggableButton';
import { useAreFloatingButtonsShown } from './useAreFloatingButtonsShown';

/** Opens what the ad networks tell of the latest ads. */
export function AdInspectorButton() {
  const isWanted = useAppSelector(selectShowFloatingGoogleButton);
  const areButtonsShown = useAreFloatingButtonsShown();
  return (
    <DraggableButton
      visible={isWanted && areButtonsShown}
      // The ad inspector's button begins above the one of the settings.
      initialHeight={0.55}
      onPress={LDGoogleAdManager.openAdInspector}
      aria-label="Ad inspector"
      testId="DevSettingsEntryPoint.adInspector"
    >
      <SearchOutlined />
    </DraggableButton>
  );
}
