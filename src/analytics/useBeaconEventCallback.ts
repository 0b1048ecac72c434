import { sendConversionBeacon } from '@/platform/services/conversionBeacon';
import type { EventParams } from './logEvent';

const reportConversion = (name: string, params?: EventParams): void => sendConversionBeacon(name, params);

/** Reports a conversion by its name, such as "PREMIUM_PURCHASE". */
export const useBeaconEventCallback = () => reportConversion;
