import { ownNames, type ValueOf } from '@/analytics/ownNames';

/** One event tells all that people do with rentals. */
export const RentalsUIEventType = 'rentals_ui_event';

export const RentalsBrazeEventNames = {
  RentalsTileClick: 'rentals_tile_click',
  RentalsContactAgentClick: 'rentals_contact_agent_click',
} as const;

export const RentalsElementNames = ownNames(
  'RentalTile',
  'ContactAgent',
  'FloorPlan',
  'AvailabilityFormClose',
  'ShareRental',
  'RentalMapTile',
  'RentalSave',
);
export type RentalsElementNames = ValueOf<typeof RentalsElementNames>;

export const RentalsScreenNames = {
  Browse: 'rentals_browse',
  Search: 'rentals_search',
  Details: 'DetailsPage',
  FloorPlan: 'FloorPlan',
  FormFill: 'FormFill',
  LocationPrompt: 'LocationPrompt',
} as const;

/** Views from which people open a rental. */
export const RentalsViewOrigin = { Map: 'map', List: 'list' } as const;
