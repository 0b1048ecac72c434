import { type IntlShape, useIntl } from 'react-intl';
import type { Rental } from './Rental';
import { rentalUnitInfoMessages as messages } from './rentalUnitInfo.messages';

const facts = {
  name: ({ name }: Rental, { formatMessage }: IntlShape) =>
    name && formatMessage(messages.name, { unit: name }),
  bedrooms: ({ bedrooms }: Rental, { formatMessage }: IntlShape) =>
    bedrooms && formatMessage(messages.bedrooms, { count: bedrooms, isStudio: String(bedrooms === '0') }),
  bathrooms: ({ bathrooms }: Rental, { formatMessage }: IntlShape) =>
    bathrooms && formatMessage(messages.bathrooms, { count: bathrooms }),
  squareFeet: ({ floorPlan }: Rental, { formatMessage, formatNumber }: IntlShape) =>
    floorPlan?.squareFeet &&
    formatMessage(messages.squareFeet, { count: formatNumber(floorPlan.squareFeet) }),
  moreUnits: ({ additionalUnits }: Rental, { formatMessage }: IntlShape) =>
    additionalUnits?.length && formatMessage(messages.moreUnits, { count: additionalUnits.length }),
};

/** Facts that tell one home of a building from another. */
export const UNIT_FACTS = ['name', 'bedrooms', 'bathrooms', 'squareFeet'] as const;

/** "Unit 4B | Studio | 1 ba | 550 sqft": what is known of a home, in one line. */
export function useRentalUnitInfo({
  keys,
  rental,
}: {
  keys: readonly (keyof typeof facts)[];
  rental?: Rental | null;
}): string {
  const intl = useIntl();
  if (!rental) return '';
  return keys.flatMap((key) => facts[key](rental, intl) || []).join(' | ');
}
