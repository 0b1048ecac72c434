import { useAdModulesProvider } from '@/domain/ads/modules/AdModulesContext';
import { DEFAULT_SETTINGS } from '@/domain/ads/tracking/visibilitySettings';
import { TrackedBox } from '@/kit/core/visibility/TrackedBox';

/** Invisible mark that loads the ad: whoever gets here will soon reach it. */
export function ItemDetailAdLoadTrigger() {
  const { handleVisibilityTriggered } = useAdModulesProvider();
  return (
    <TrackedBox
      visibilityKey="AdLoadTrigger"
      visibilitySettings={DEFAULT_SETTINGS}
      onVisibilityTriggered={handleVisibilityTriggered}
      cx={{ height: 1 }}
    />
  );
}
