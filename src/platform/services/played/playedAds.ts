import { Config } from '../../bundle/buildConfig';
import { http } from '../../network/http';
import { Alert } from '../../screen/alert';
import type { AdNetwork, LoadedAd } from '../adManager';
import { record } from '../recorder';

/** The local backend plays all ad networks. */
export const playedAds: AdNetwork = {
  async configure(options) {
    record('adManager', 'configure', options);
    return { nimbusLiveramp: { initialized: options?.liveRamp !== undefined } };
  },
  async load(request) {
    record('adManager', 'loadAd', request);
    const address = `${Config.LOCAL_BACKEND_URL}/ads/creatives/${encodeURIComponent(request.adUnitId)}`;
    const { data } = await http.get(address);
    return { ad: data as LoadedAd };
  },
  release: () => undefined,
  reportImpression: (ad) => record('adManager', 'reportImpression', ad),
  reportClick: (ad, asset) => record('adManager', 'reportClick', { ...ad, asset }),
  openAdInspector: (loaded) => Alert.alert('Ad inspector', loaded.join('\n') || 'No ad has been loaded yet.'),
  openAdDebugMenu: (adUnitId) => Alert.alert('Ad unit', adUnitId),
};
