import type { VehicleDetails } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';

export function useVehicleDetails() {
  const { draft, updateDraft } = useListingDraft();
  const { vehicleDetails } = draft;
  return {
    vehicle: vehicleDetails,
    updateVehicle: (changes: VehicleDetails) =>
      updateDraft({ vehicleDetails: { ...vehicleDetails, ...changes } }),
  };
}
