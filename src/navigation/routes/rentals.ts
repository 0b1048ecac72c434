export const RentalsRoute = {
  Rentals: 'Rentals',
  RentalsSearchSuggestion: 'RentalsSearchSuggestion',
  RentalsSearchFeed: 'RentalsSearchFeed',
  RentalDetail: 'RentalDetail',
  RentalDetailFloorPlan: 'RentalDetailFloorPlan',
  RentalDetailGallery: 'RentalDetailGallery',
  RentalDetailMap: 'RentalDetailMap',
  SavedRentals: 'SavedRentals',
} as const;

export const RentalsActionPath = {
  Rentals: 'rentals',
  RentalsSearchFeed: 'rentals/search',
  RentalDetails: 'rentals/detail/:id/:propertyId',
} as const;
