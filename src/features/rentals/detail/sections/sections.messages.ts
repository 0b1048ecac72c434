import { defineMessage, defineMessages } from 'react-intl';

export const sectionMessages = defineMessages({
  availableNow: {
    id: 'rentals.rentalDetailSummary.availableNow',
    defaultMessage: 'Available now',
    description: 'Beside a home that can be rented',
  },
  unavailable: {
    id: 'rentals.rentalDetailSummary.unavailable',
    defaultMessage: 'Unavailable',
    description: 'Beside a home that is taken',
  },
  allUnits: {
    id: 'RentalDetailUnitsList.allUnits',
    defaultMessage: 'All units',
    description: 'Heading above the homes for rent in one building',
  },
  description: {
    id: 'rentals.RentalDetailDescription.description',
    defaultMessage: 'Description',
    description: 'Heading above what the landlord says of a building',
  },
  amenities: {
    id: 'RentalDetailAmenities.amenities',
    defaultMessage: 'Amenities',
    description: 'Heading above what makes living in a home pleasant',
  },
  buildingAmenities: {
    id: 'RentalDetailAmenities.buildingAmenities',
    defaultMessage: 'Building amenities',
    description: 'Heading above what all homes of a building share, such as a pool',
  },
  unitAmenities: {
    id: 'RentalDetailAmenities.unitAmenities',
    defaultMessage: 'Unit amenities',
    description: 'Heading above what one home has, such as a balcony',
  },
  propertyDetails: {
    id: 'rentals.RentalDetailPropertyDetails.propertyDetails',
    defaultMessage: 'Property details',
    description: 'Heading above the fees and facts of a building with homes for rent',
  },
  petsAllowed: {
    id: 'rentals.RentalDetailPropertyDetails.petsAllowed',
    defaultMessage: 'Pets allowed',
    description: 'Stands before "Yes" or "No"',
  },
  yes: {
    id: 'rentals.RentalDetailPropertyDetails.yes',
    defaultMessage: 'Yes',
    description: 'Pets are allowed',
  },
  no: {
    id: 'rentals.RentalDetailPropertyDetails.no',
    defaultMessage: 'No',
    description: 'Pets are not allowed',
  },
  parking: {
    id: 'rentals.RentalDetailPropertyDetails.parking',
    defaultMessage: 'Parking',
    description: 'Stands before where the people of a building leave their cars',
  },
  yearBuilt: {
    id: 'rentals.RentalDetailPropertyDetails.yearBuilt',
    defaultMessage: 'Year built',
    description: 'Stands before the year in which a building was finished',
  },
  unitCount: {
    id: 'rentals.RentalDetailPropertyDetails.unitCount',
    defaultMessage: 'Unit count',
    description: 'Stands before how many homes a building has',
  },
  openMap: {
    id: 'rentals.RentalDetailMap.open',
    defaultMessage: 'Show where the building is',
    description: 'Screen reader name of the small map that opens the large one',
  },
  postedBy: {
    id: 'ApartmentListLogo.postedBy',
    defaultMessage: 'Posted by ',
    description: 'Followed by the name of the partner who brought the home; ends with a blank',
  },
});

export const photoMessage = defineMessage<{ position: number; count: number }>({
  id: 'rentals.RentalDetailGallery.photo',
  defaultMessage: 'Photo {position} of {count}',
  description: 'Screen reader name of a photo of a building with homes for rent',
});
