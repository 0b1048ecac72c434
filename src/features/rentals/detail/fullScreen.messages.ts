import { defineMessages } from 'react-intl';

export const fullScreenMessages = defineMessages({
  share: {
    id: 'rentals.RentalDetailFloorPlanScreen.shareLabel',
    defaultMessage: 'Share',
    description: 'Screen reader name of the button that shares a home from its floor plan',
  },
  floorPlan: {
    id: 'rentals.RentalDetailFloorPlanScreen.floorPlan',
    defaultMessage: 'Floor plan',
    description: 'Screen reader name of the drawing that shows a home from above',
  },
  location: {
    id: 'rentals.RentalDetailMapScreen.title',
    defaultMessage: 'Location',
    description: 'Title of the map that shows where a building is',
  },
  locationButton: {
    id: 'rentals.RentalDetailMapScreen.locationButton',
    defaultMessage: 'Property location',
    description: 'Button that moves the map back to the building',
  },
});
