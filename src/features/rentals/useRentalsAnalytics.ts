import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { Rental } from './Rental';
import {
  RentalsBrazeEventNames,
  RentalsElementNames,
  RentalsScreenNames,
  RentalsUIEventType,
  RentalsViewOrigin,
} from './rentalsNames';

interface RentalEvent {
  rental: Rental;
  /** Position of the tile in its feed. */
  position?: number;
  searchSessionId?: string;
  filtersApplied?: string;
  screenName?: string;
  viewOrigin?: string;
}

const LONGEST_TEXT = 99;

const cut = (text: string | null | undefined) => text?.slice(0, LONGEST_TEXT);

const describe = ({ rental, searchSessionId, screenName }: RentalEvent) => ({
  floor_plan_id: rental.floorPlan?.id,
  property_id: rental.property?.id,
  provider: rental.partner,
  rental_name: cut(rental.property?.name),
  screen_name: screenName,
  search_id: searchSessionId,
  unit_id: rental.id,
  zipcode: rental.property?.address?.zipCode,
});

const describeTile = (event: RentalEvent, actionType: AnalyticsActionType) => ({
  ...describe(event),
  action_type: actionType,
  element_name:
    event.viewOrigin === RentalsViewOrigin.Map
      ? RentalsElementNames.RentalMapTile
      : RentalsElementNames.RentalTile,
  element_type: AnalyticsElementType.Tile,
  feed_tile_position: event.position,
  filters_applied: cut(event.filtersApplied),
  origin_tile_type: event.viewOrigin,
});

const describeButton = (event: RentalEvent, elementName: RentalsElementNames) => ({
  ...describe(event),
  action_type: AnalyticsActionType.Click,
  element_name: elementName,
  element_type: AnalyticsElementType.Button,
});

const logClick = (elementName: RentalsElementNames, screenName?: string) => (event: RentalEvent) =>
  logEvent(RentalsUIEventType, describeButton({ ...event, ...(screenName && { screenName }) }, elementName));

const analytics = {
  trackRentalTileClick(event: RentalEvent) {
    const params = describeTile(event, AnalyticsActionType.Click);
    logEvent(RentalsUIEventType, params);
    logBrazeEvent(RentalsBrazeEventNames.RentalsTileClick, params);
  },
  trackRentalTileImpression: (event: RentalEvent) =>
    logEvent(RentalsUIEventType, describeTile(event, AnalyticsActionType.Show)),
  trackRentalDetailFloorPlanClick: logClick(RentalsElementNames.FloorPlan, RentalsScreenNames.Details),
  trackContactAgentButtonClick(event: RentalEvent) {
    const button = describeButton(event, RentalsElementNames.ContactAgent);
    const params = { ...button, origin_tile_type: event.viewOrigin };
    logEvent(RentalsUIEventType, params);
    if (event.screenName === RentalsScreenNames.FormFill)
      logBrazeEvent(RentalsBrazeEventNames.RentalsContactAgentClick, params);
  },
  trackRentalShareButtonClick: logClick(RentalsElementNames.ShareRental),
  trackRentalSaveButtonClick: logClick(RentalsElementNames.RentalSave),
  trackAvailabilityFormClose: logClick(
    RentalsElementNames.AvailabilityFormClose,
    RentalsScreenNames.FormFill,
  ),
};

/** Events of what people do with rentals, for analytics and for marketing. */
export const useRentalsAnalytics = () => analytics;
