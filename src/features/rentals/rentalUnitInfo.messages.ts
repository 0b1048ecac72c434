import { defineMessage } from 'react-intl';

export const rentalUnitInfoMessages = {
  name: defineMessage<{ unit: string }>({
    id: 'rental.RentalFeedTile.name',
    defaultMessage: 'Unit {unit}',
    description: 'The number or name of a home in its building, such as "Unit 4B"',
  }),
  bedrooms: defineMessage<{ count: string; isStudio: string }>({
    id: 'rental.RentalFeedTile.bedrooms',
    defaultMessage: '{isStudio, select, true {Studio} other {{count} bd}}',
    description: 'How many bedrooms a home has, in short; a studio has none',
  }),
  bathrooms: defineMessage<{ count: string }>({
    id: 'rental.RentalFeedTile.bathrooms',
    defaultMessage: '{count} ba',
    description: 'How many bathrooms a home has, in short',
  }),
  squareFeet: defineMessage<{ count: string }>({
    id: 'rental.RentalFeedTile.squareFeet',
    defaultMessage: '{count} sqft',
    description: 'How large a home is, in square feet',
  }),
  moreUnits: defineMessage<{ count: number }>({
    id: 'rental.RentalFeedTile.moreUnits',
    defaultMessage: '+{count} more {count, plural, one {unit} other {units}}',
    description: 'How many further homes the same building has for rent',
  }),
};
