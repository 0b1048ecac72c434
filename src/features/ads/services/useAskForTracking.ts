import { useEffect, useEffectEvent } from 'react';
import { useAdTracking } from '@/analytics/useAdTracking';
import { interrupt } from '@/frame/interrupt';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';
import { AdsRoute } from '@/navigation/routes/premium';

const isHomeOnTop = () => navigationRef.getRootState()?.routes.at(-1)?.name === CoreRoute.RootBottomTab;

/** iPhones ask once whether the app may track. The reasons come first, and only where nothing else is going on. */
export function useAskForTracking() {
  const [, { isAdTrackingUndetermined }] = useAdTracking();
  const ask = useEffectEvent(async () => {
    if (!(await isAdTrackingUndetermined())) return;
    LDNavigation.performWhenAvailable(() =>
      interrupt(() => {
        if (!isHomeOnTop()) return false;
        LDNavigation.navigateToRoute(AdsRoute.AdPrivacyPrompt);
        return true;
      }),
    );
  });
  useEffect(() => {
    ask().catch(() => undefined);
  }, []);
}
