import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/createListeners';

export type RemoteConfig = {
  analytics: {
    /** Sample rates are numbers in text. */
    nrtVesskinSampleRate: string;
    sampleRate: string;
    shouldLogSampledEvents: boolean;
  };
  experiments: Record<string, string>;
  featureFlags: Record<string, boolean> & typeof defaultFeatureFlags;
};

const defaultFeatureFlags = {
  showFeedItemTransition: false,
  enableFetchRetry: true,
  enableOptimizely: true,
  showLindoraPremium: false,
  showOldCBPFlowTestToCheckMetrics: true,
  useNonLegacyPhoneVerification: false,
  showAdsPostXDiscussionAds: false,
  showAdsPostXModalAds: true,
  verifyUserLocation: false,
  phoenixProdPilotEnabled: false,
};

export const DEFAULT_REMOTE_CONFIG: RemoteConfig = {
  analytics: { nrtVesskinSampleRate: '0', sampleRate: '10', shouldLogSampledEvents: true },
  experiments: { MODERNIZATION_ITEM_DETAIL_PAGE_ORDER: 'modernization_item_detail_page_order' },
  featureFlags: defaultFeatureFlags,
};

let current = DEFAULT_REMOTE_CONFIG;
const listeners = createListeners();

export const getRemoteConfig = () => current;

export function setRemoteConfig(config: RemoteConfig) {
  current = config;
  listeners.tell();
}

/** The defaults until the configuration has been loaded. */
export const useRemoteConfig = () => useSyncExternalStore(listeners.add, getRemoteConfig);
