import { createContext, use } from 'react';

export interface E2ESettings {
  /** Whether interstitial ads show; without a value screens decide for themselves. */
  shouldShowInterstitialAd?: boolean;
}

/** What an automated run has settled for the whole app; empty in the hands of people. */
export const E2EContext = createContext<E2ESettings>({});

export const useE2EContext = () => use(E2EContext);
