import type { NimbusConfig, TAMConfig } from '@/platform/services/adManager';
import { NimbusVideoAdsOverrideState } from '@/state/slices/adsDevSettings';
import { DisplayAdTypes } from '../modules/adModules';
import type { GoogleDisplayAd } from './googleDisplayAd';

const NIMBUS = 'nimbus';
const TAM = 'TAM';
const TAM_TIMEOUT = 500;
const LAST_VIDEO_IN_FEED = 45;

type PrebidConfigs = GoogleDisplayAd['prebidConfigs'];

/** Video ads play in few places: in a feed only in the first two of its ads, and not far down. */
export function isNimbusVideoAd(
  adPosition: string | null | undefined,
  feedIndex: number | undefined,
  override?: NimbusVideoAdsOverrideState,
): boolean {
  if (override === NimbusVideoAdsOverrideState.disabled || !adPosition) return false;
  if (feedIndex && feedIndex > LAST_VIDEO_IN_FEED) return false;
  const parts = adPosition.split('_');
  return !parts.includes('feed') || ['1', '2'].includes(parts.at(-1) ?? '');
}

export function getNimbusConfig(
  prebidConfigs: PrebidConfigs,
  isVideo: (adPosition: string | null | undefined) => boolean,
): NimbusConfig | undefined {
  const config = prebidConfigs?.find(({ key }) => key === NIMBUS);
  if (!config) return undefined;
  const { adPosition, nimbusPriceMapping, timeout } = config.values ?? {};
  return {
    position: adPosition ?? undefined,
    priceMapping: nimbusPriceMapping?.flatMap((row) => (row ? [row.filter(isNumber)] : [])),
    timeout: timeout ?? undefined,
    useVideoAd: isVideo(adPosition),
  };
}

const isNumber = (value: unknown): value is number => typeof value === 'number';

export function getTAMConfig({
  prebidConfigs,
  displayAdType,
  adWidth,
  adHeight,
}: Pick<GoogleDisplayAd, 'prebidConfigs' | 'displayAdType' | 'adWidth' | 'adHeight'>): TAMConfig | undefined {
  const values = prebidConfigs?.find(({ key }) => key === TAM)?.values;
  const slotUUID = values?.tamSlotUUID;
  if (!slotUUID) return undefined;
  const isInterstitial = displayAdType === DisplayAdTypes.Interstitial;
  return {
    tamAdSize: isInterstitial
      ? { custom: 'interstitial', slotUUID }
      : { width: adWidth ?? undefined, height: adHeight ?? undefined, slotUUID },
    timeout: values.timeout || TAM_TIMEOUT,
  };
}
