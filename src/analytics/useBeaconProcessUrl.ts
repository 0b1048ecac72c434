import { processBeaconUrl } from '@/platform/services/conversionBeacon';

/** For links of ads, before they open. */
export const useBeaconProcessUrl = () => processBeaconUrl;
