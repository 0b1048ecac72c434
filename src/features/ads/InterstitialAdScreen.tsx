import { useEffect, useState } from 'react';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getInterstitialAdCacheEntry } from '@/domain/ads/interstitial/interstitialCache';
import { hasInterstitialAdShownVar } from '@/domain/ads/manager/adState';
import { AdBox } from '@/domain/ads/tracking/AdBox';
import { trackInterstitialClosed, trackInterstitialShown } from '@/domain/ads/tracking/adUiEvents';
import { useAdImpressionHandlers } from '@/domain/ads/tracking/useAdImpressionHandlers';
import { Screen } from '@/frame/Screen';
import { AdTileType } from '@/graphql/generated/schema';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { AdsRoute } from '@/navigation/routes/premium';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { NativeGoogleAd } from '@/platform/services/NativeGoogleAd';

const INTERSTITIAL = 'Interstitial';

/** An ad over the whole screen, in place of the page that somebody has left. Closing it ends their way back. */
export function InterstitialAdScreen() {
  const params = useScreenParams(AdsRoute.InterstitialAd, 'interstitialLocation');
  const closeScreen = useCloseScreen();
  const { handleAdClickTracking } = useAdImpressionHandlers();
  const [entry] = useState(() => params && getInterstitialAdCacheEntry(params.interstitialLocation));
  useLogOnce(() => trackInterstitialShown(params?.originScreen ?? ''));

  useEffect(() => {
    hasInterstitialAdShownVar(true);
    if (!entry) closeScreen();
  }, [entry, closeScreen]);

  if (!entry || !params) return null;
  const payload = {
    trackableAd: { ...entry.googleDisplayAd, tileType: AdTileType.GoogleDisplayTileAd },
    screenName: params.interstitialLocation,
  };
  const close = () => {
    trackInterstitialClosed(INTERSTITIAL);
    closeScreen();
  };
  return (
    <Screen name={AdsRoute.InterstitialAd} edges={['top', 'bottom', 'left', 'right']}>
      <ScreenHeader gutter variant="secondary" rightAction={<CloseButton onClick={close} />} />
      <AdBox payload={payload} cx={{ flex: 1 }}>
        <NativeGoogleAd
          cacheKey={entry.cacheKey}
          onAdClicked={() => handleAdClickTracking(payload)}
          onAdClosed={close}
        />
      </AdBox>
    </Screen>
  );
}
