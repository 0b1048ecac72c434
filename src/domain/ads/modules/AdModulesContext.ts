import { createContext, use } from 'react';
import type { AdModule } from './adModules';

interface AdModules {
  adBannerModule?: AdModule;
  adShelfModule?: AdModule;
  /** The offer wall: a list of offers that people see on their way back from the page. */
  offerWallModule?: AdModule;
  /** The person reads on. */
  scrolled: boolean;
  /** Whoever reads on has come near to the place of the ad. */
  isAdLoadTriggerVisible: boolean;
  handleVisibilityTriggered: (states: string[]) => void;
}

export const AdModulesContext = createContext<AdModules>({
  scrolled: false,
  isAdLoadTriggerVisible: false,
  handleVisibilityTriggered: () => undefined,
});

/** The ads of the page around; none where a page has no such provider. */
export const useAdModulesProvider = () => use(AdModulesContext);
