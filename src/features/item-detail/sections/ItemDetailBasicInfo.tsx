import { useExperiment } from '@/config/experiments/useExperiment';
import { ItemInfo } from '@/domain/listing/ItemInfo';
import { ItemInfoVehicleDetails } from '@/domain/listing/ItemInfoVehicleDetails';
import type { Listing } from '@/graphql/generated/schema';
import { getItemFacts, getVehicleDetails } from '../basicInfo';

export interface ItemDetailBasicInfoProps {
  listing: Partial<Listing>;
  isPromoted?: boolean;
  onGoodDealBadgePress?: () => void;
  testId?: string;
}

/** Title and price first, then the facts. The tapped tile knows the first two. */
export function ItemDetailBasicInfo({
  listing,
  isPromoted = false,
  onGoodDealBadgePress,
  testId,
}: ItemDetailBasicInfoProps) {
  const daysLimit = useExperiment('disc_promoted_item_posting_date').get('daysLimit');
  const facts = getItemFacts(listing, { isPromoted, daysLimit });
  const { isAutosPost, vehicleAttributes } = listing;
  if (!facts) return null;
  return (
    <ItemInfo
      testId={testId}
      headingComponent="h1"
      item={{ ...facts, onGoodDealBadgePress }}
      details={
        isAutosPost &&
        vehicleAttributes && <ItemInfoVehicleDetails {...getVehicleDetails(vehicleAttributes)} />
      }
    />
  );
}
