import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { createListing, shipped } from '@/domain/testing/createListing';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import {
  useItemInfoPropsForListing,
  useItemInfoVehicleDetailsPropsForListing,
} from './useItemInfoPropsForListing';

const wrapper = ({ children }: { children: ReactNode }) => (
  <IntlProvider locale="en">{children}</IntlProvider>
);

type Vehicle = NonNullable<ListingDetailFragment['vehicleAttributes']>;

const inCategory = (l1Id: string, l1Name: string) => {
  const { listingCategory } = createListing();
  return { ...listingCategory, categoryV2: { ...listingCategory?.categoryV2, id: l1Id, l1Id, l1Name } };
};

it('tells of an item what can be seen at first sight', () => {
  const listing = transformListingDetail(
    createListing({ price: '80.00', originalPrice: '100.00', fulfillmentDetails: shipped as never }),
  );
  const { result } = renderHook(() => useItemInfoPropsForListing(listing), { wrapper });
  expect(result.current.item).toMatchObject({
    title: 'Mantel clock',
    price: '$80',
    originalPrice: '$100',
    shippingAvailable: true,
    condition: 'Used',
    categories: [
      { id: '12', label: 'Antiques' },
      { id: '12.1', label: 'Clocks' },
    ],
  });
});

it.each<[Partial<Vehicle>, object]>([
  [
    { vehicleMiles: '1,045,300', vehicleEpaCity: '22 miles/gallon', vehicleEpaHighway: '30 miles/gallon' },
    { miles: '1,045,300', mpg: '22/30' },
  ],
  [{ vehicleCityMpg: '22' }, { miles: '0', mpg: undefined }],
])('tells of a car with %j', (vehicle, details) => {
  const car = createListing({
    listingCategory: inCategory('5.1', 'Cars & trucks') as never,
    vehicleAttributes: vehicle as never,
  });
  const { result } = renderHook(() => useItemInfoVehicleDetailsPropsForListing(transformListingDetail(car)), {
    wrapper,
  });
  expect(result.current).toMatchObject(details);
});

it('knows no miles of a clock', () => {
  const clock = transformListingDetail(createListing({ vehicleAttributes: {} as never }));
  const { result } = renderHook(() => useItemInfoVehicleDetailsPropsForListing(clock), { wrapper });
  expect(result.current).toBeUndefined();
});
