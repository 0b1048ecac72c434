import { useEffect } from 'react';
import { useFeatureGate } from '@/config/experiments/useExperiment';
import { messageOf } from '@/data/errors/messageOf';
import { adManagerVar } from '@/domain/ads/manager/adState';
import { liveRampVar } from '@/domain/ads/manager/liveRampVar';
import { handleLogOrTrackAdEvent } from '@/domain/ads/tracking/handleLogOrTrackAdEvent';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Config } from '@/platform/bundle/buildConfig';
import { OS } from '@/platform/device/os';
import { LDGoogleAdManager } from '@/platform/services/adManager';
import { selectAdvertisingInfo, selectDoNotSellMyData } from '@/state/slices/ads';
import { selectAdsDevSettings } from '@/state/slices/adsDevSettings';
import { useAppSelector } from '@/state/store';
import { trackAdManagerConfigurationFailed, trackAdManagerConfigured } from './adManagerAnalytics';

const CACHE_SIZE = 12;
const EXPIRATION_THRESHOLD = 0.75;

const keys = {
  android: { amazon: Config.AMAZON_TAM_KEY_ANDROID, liveRamp: Config.LIVERAMP_CONFIG_ID_ANDROID },
  ios: { amazon: Config.AMAZON_TAM_KEY_IOS, liveRamp: Config.LIVERAMP_CONFIG_ID_IOS },
}[OS];

/** Prepares the ad networks, with what the person allows. A change of mind prepares them anew. */
export function useConfigureAdManager(arePrivacyChoicesKnown: boolean) {
  const { user } = useCurrentUser();
  const { value: enabled } = useFeatureGate('ads_liveramp');
  const { isLimitAdTrackingEnabled: att } = useAppSelector(selectAdvertisingInfo);
  const { disableTestAds, metaOnly } = useAppSelector(selectAdsDevSettings);
  const doNotSell = useAppSelector(selectDoNotSellMyData);
  const email = user?.account?.email ?? undefined;

  useEffect(() => {
    if (!arePrivacyChoicesKnown) {
      adManagerVar('starting');
      return undefined;
    }
    let isCurrent = true;
    const shouldConfigure = enabled && email !== undefined && !doNotSell && !att;
    const liveRamp = { enabled, shouldConfigure, email, att, doNotSell };
    liveRampVar(liveRamp);
    const options = {
      cacheSize: CACHE_SIZE,
      requestExpirationThreshold: EXPIRATION_THRESHOLD,
      useTestConfiguration: Config.GOOGLE_TEST_ADS_ENABLED === 'true' && !disableTestAds,
      amazonTAMKey: keys.amazon,
      doNotSell,
      ...(shouldConfigure && { liveRamp: { configId: keys.liveRamp, email } }),
      nimbus: {
        publisherKey: Config.NIMBUS_PUBLISHER_KEY,
        apiKey: Config.NIMBUS_API_KEY,
        metaAppId: Config.META_APP_ID,
        metaOnly,
      },
    };
    LDGoogleAdManager.configure(options).then(
      ({ nimbusLiveramp, timeout }) => {
        if (!isCurrent) return;
        const initialized = nimbusLiveramp?.initialized ?? false;
        const reasons = [
          nimbusLiveramp?.error ?? 'no error from native',
          `doNotSell: ${doNotSell}`,
          `isLimitAdTrackingEnabled: ${att}`,
          `email: ${email}`,
        ].join(' \n');
        const event = `nimbus liveramp initialized: ${initialized}`;
        handleLogOrTrackAdEvent('google', 'nimbus', event, initialized ? undefined : reasons);
        adManagerVar('configured');
        trackAdManagerConfigured(liveRamp, initialized, timeout);
      },
      (error) => {
        if (!isCurrent) return;
        adManagerVar('failed');
        trackAdManagerConfigurationFailed(messageOf(error));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [arePrivacyChoicesKnown, enabled, email, att, doNotSell, disableTestAds, metaOnly]);
}
