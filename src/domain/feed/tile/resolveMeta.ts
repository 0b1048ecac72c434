import { prettyNumberFormatter } from '@/config/format/numbers';
import { translate } from '@/config/texts/translate';
import { tileMessages as messages } from './tile.messages';

interface MetaSources {
  vehicleMiles?: string | number | null;
  conditionText?: string | null;
  showVehicleDetails?: boolean;
  showEnhancedFeedDetails?: boolean;
}

/** Details beside the price: how far a vehicle has been driven, or the condition of anything else. */
export function resolveMeta({
  vehicleMiles,
  conditionText,
  showVehicleDetails = false,
  showEnhancedFeedDetails = false,
}: MetaSources): string | undefined {
  if (vehicleMiles !== undefined && vehicleMiles !== null && vehicleMiles !== '') {
    const miles = prettyNumberFormatter(Number(vehicleMiles), 1, false, true);
    return translate(showEnhancedFeedDetails ? messages.fullMiles : messages.miles, { miles });
  }
  return showVehicleDetails ? undefined : conditionText || undefined;
}
