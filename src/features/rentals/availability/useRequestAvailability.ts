import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import { useRequestRentalAvailabilityMutation } from '@/graphql/generated/rentals';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { OS } from '@/platform/device/os';
import type { Rental } from '../Rental';
import { RentalsScreenNames } from '../rentalsNames';
import { useRentalsAnalytics } from '../useRentalsAnalytics';

export interface AvailabilityForm {
  firstName: string;
  lastName: string;
  email: string;
  message: string;
}

/** Home that the request is about, and how people came there. */
export interface AvailabilityContext {
  rental: Rental;
  /** The route of the screen below the sheet. */
  screenName: string;
  viewOrigin?: string;
  searchSessionId?: string;
}

/** Writes to the leasing agent. Answers whether that has worked; if not, the person has been told. */
export function useRequestAvailability({
  rental,
  screenName,
  viewOrigin,
  searchSessionId,
}: AvailabilityContext) {
  const { openErrorDialog } = useDialog();
  const { trackContactAgentButtonClick } = useRentalsAnalytics();
  const [request] = useRequestRentalAvailabilityMutation();
  return async (form: AvailabilityForm): Promise<boolean> => {
    trackContactAgentButtonClick({
      rental,
      screenName: RentalsScreenNames.FormFill,
      viewOrigin,
      searchSessionId,
    });
    const input = {
      ...form,
      unitId: rental.id,
      propertyId: rental.property?.id ?? '',
      analytics: { querySource: screenName, platform: OS, viewOrigin },
    };
    try {
      await request({
        variables: { input },
        context: { headers: searchSessionId ? { [HEADER_USER_SEARCH_ID]: searchSessionId } : undefined },
      });
      return true;
    } catch (error) {
      openErrorDialog({ error });
      return false;
    }
  };
}
