import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';
import { shareAppsflyerData } from '@/analytics/appsflyer';
import { openOfferWallVar } from '@/domain/ads/interstitial/interstitialModal';
import { arePrivacyChoicesKnownVar } from '@/domain/ads/manager/adState';
import { useAdsPreferences } from '@/domain/ads/useAdsPreferences';
import { selectDoNotSellMyData } from '@/state/slices/ads';
import { useAppSelector } from '@/state/store';
import { OfferWallInterstitial } from '../offer-wall/OfferWallInterstitial';
import { useAdIdentity } from './useAdIdentity';
import { useAskForTracking } from './useAskForTracking';
import { useConfigureAdManager } from './useConfigureAdManager';
import { useSendOptOuts } from './useSendOptOuts';

/** What ads need before the first of them can be asked for. Nothing waits for it. */
export function AdvertisingServices() {
  const { loadingCCPA, loadingPPID } = useAdsPreferences();
  const arePrivacyChoicesKnown = !loadingCCPA && !loadingPPID;
  const offerWall = useReactiveVar(openOfferWallVar);
  useAdIdentity();
  useConfigureAdManager(arePrivacyChoicesKnown);
  useAskForTracking();
  useSendOptOuts(!arePrivacyChoicesKnown);

  const doNotSell = useAppSelector(selectDoNotSellMyData);
  useEffect(() => shareAppsflyerData(!doNotSell), [doNotSell]);

  useEffect(() => {
    arePrivacyChoicesKnownVar(arePrivacyChoicesKnown);
  }, [arePrivacyChoicesKnown]);

  return offerWall ? (
    <OfferWallInterstitial {...offerWall} onClose={() => openOfferWallVar(undefined)} />
  ) : null;
}
