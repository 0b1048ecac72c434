import type { ReactElement } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { LDGoogleAdManager } from '@/platform/services/adManager';
import { selectAdsDevSettings } from '@/state/slices/adsDevSettings';
import { useAppSelector } from '@/state/store';

interface GestureAdWrapperProps {
  adUnitId: string | null | undefined;
  children: ReactElement;
}

/** Ad debugging: developers who have switched it on hold an ad to see what Google knows of it. */
export function GestureAdWrapper({ adUnitId, children }: GestureAdWrapperProps) {
  const { enableAdDebugGesture } = useAppSelector(selectAdsDevSettings);
  if (!enableAdDebugGesture) return children;
  const hold = Gesture.LongPress()
    .runOnJS(true)
    .onStart(() => {
      if (adUnitId) LDGoogleAdManager.openAdDebugMenu(adUnitId);
    });
  return <GestureDetector gesture={hold}>{children}</GestureDetector>;
}
