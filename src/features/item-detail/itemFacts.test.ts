import { createListing } from '@/domain/testing/createListing';
import {
  getItemFacts,
  getItemVehicleHistoryPropsForListing,
  getVehicleDetails,
  getVehicleOptions,
} from './itemFacts';

const unpaid = { isPromoted: false, daysLimit: 7 };
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

test('a tile knows enough for title and price, a link for neither', () => {
  expect(getItemFacts({ title: 'Crib', price: '0', formattedPrice: 'Free' }, unpaid)).toMatchObject({
    title: 'Crib',
    price: 'Free',
    categories: [],
  });
  expect(getItemFacts({ listingId: 'crib-1' }, unpaid)).toBeUndefined();
});

test('a former price shows only where the server wants it', () => {
  const reduced = createListing({ formattedOriginalPrice: '$100' });
  expect(getItemFacts(reduced, unpaid)?.originalPrice).toBeUndefined();
  expect(getItemFacts({ ...reduced, showOriginalPrice: true }, unpaid)?.originalPrice).toBe('$100');
});

test('a later confirmation counts as the last change', () => {
  const listing = createListing({ lastEdited: daysAgo(9), availabilityConfirmedAt: daysAgo(2) });
  expect(getItemFacts(listing, unpaid)?.lastEdited).toBe(listing.availabilityConfirmedAt);
  expect(getItemFacts({ ...listing, lastEdited: daysAgo(1) }, unpaid)?.lastEdited).not.toBe(
    listing.availabilityConfirmedAt,
  );
});

test.each([
  [{ isPromoted: true, daysLimit: 7 }, 8, false],
  [{ isPromoted: true, daysLimit: 7 }, 6, true],
  [{ isPromoted: true, daysLimit: 0 }, 8, true],
  [{ isPromoted: false, daysLimit: 7 }, 8, true],
])('%o, posted %d days ago: date shown %s', (promotion, days, isShown) => {
  const postDate = daysAgo(days);
  expect(getItemFacts(createListing({ postDate }), promotion)?.postedAt).toBe(isShown ? postDate : undefined);
});

test('a car’s equipment comes in one text', () => {
  expect(getVehicleOptions({ vehicleOptions: 'Sunroof,, Heated seats,Sunroof' })).toEqual([
    'Sunroof',
    'Heated seats',
  ]);
  expect(getVehicleOptions(null)).toEqual([]);
});

test('a car tells its miles, how much fuel it needs and what it has', () => {
  expect(
    getVehicleDetails({
      vehicleMiles: '123,456',
      vehicleCityMpg: '22',
      vehicleEpaHighway: '30 miles/gallon',
      vehicleFundamentals: ['Automatic', '', 'Automatic'],
      vehicleVin: '',
    }),
  ).toEqual({ miles: '123,456', mpg: '22/30', tags: ['Automatic'], vin: undefined });
  expect(
    Object.values(getVehicleDetails({ vehicleMiles: '0', vehicleCityMpg: '22' })).filter(Boolean),
  ).toEqual([]);
});

test('a car’s past is told by whoever has looked it up', () => {
  const report = {
    providerName: 'VinAudit',
    imageUrl: null,
    issues: ['salvages', 'accidents'],
    price: { microUnits: 9_990_000 },
    epochDate: 1_735_689_600,
    reportUrl: '',
  };
  const historyOf = (vehicleExternalHistoryReport: typeof report | null) =>
    getItemVehicleHistoryPropsForListing({ vehicleAttributes: { vehicleExternalHistoryReport } });
  expect(historyOf(report)).toMatchObject({ salvageRecord: true, accidents: 1, price: 9.99, url: undefined });
  expect(historyOf({ ...report, issues: [] })).toMatchObject({ salvageRecord: false, accidents: 0 });
  expect(historyOf(null)).toBeUndefined();
});
