import type { RequestContext } from '../../context';
import { reportAddress, trackedAd } from './adReport';
import type { AdUnit } from './creatives';

interface DisplayAdOptions {
  width?: number;
  height?: number;
  displayAdType?: 'banner' | 'interstitial';
  renderLocation?: string;
  loadStrategy?: 'MOUNT' | 'SCROLL' | 'VISIBILITY';
}

/** What the app needs to ask the ad network for the ad of this unit. */
export function displayAd(
  unit: AdUnit,
  place: string,
  context: RequestContext,
  {
    width = 320,
    height = 50,
    displayAdType = 'banner',
    renderLocation,
    loadStrategy = 'MOUNT',
  }: DisplayAdOptions = {},
) {
  const ldAdId = `${unit}-${place}`;
  return {
    __typename: 'GoogleDisplayAd' as const,
    ...trackedAd(ldAdId, 'google', context),
    adTileType: 'GOOGLE_DISPLAY_TILE_AD' as const,
    clientId: unit,
    adWidth: width,
    adHeight: height,
    adaptive: false,
    displayAdType,
    renderLocation,
    adSettings: { loadStrategy, timeout: 5000 },
    impressionFeedbackUrl: reportAddress('impression', ldAdId, context),
    formatIds: [],
    neighboringContentUrls: [],
    customTargeting: [{ key: 'town', values: ['springfield'] }],
    personalizationProperties: [],
    prebidConfigs: [],
  };
}
