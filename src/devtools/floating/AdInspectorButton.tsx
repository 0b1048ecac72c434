import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { LDGoogleAdManager } from '@/platform/services/adManager';
import { selectShowFloatingGoogleButton } from '@/state/slices/adsDevSettings';
import { useAppSelector } from '@/state/store';
import { DraggableButton } from './DraggableButton';

/** Opens what the ad networks tell of the latest ads. */
export const AdInspectorButton = () => (
  <DraggableButton
    visible={useAppSelector(selectShowFloatingGoogleButton)}
    onPress={LDGoogleAdManager.openAdInspector}
    aria-label="Ad inspector"
    testId="DevSettingsEntryPoint.adInspector"
  >
    <SearchOutlined />
  </DraggableButton>
);
