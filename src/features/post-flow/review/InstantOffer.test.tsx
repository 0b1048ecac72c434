import { act, screen, userEvent } from '@testing-library/react-native';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GET_VEHICLE_INSTANT_OFFER } from '@/graphql/generated/autos';
import { LDNavigation } from '@/navigation/LDNavigation';
import { InstantOffer } from './InstantOffer';

const posted = (secondsAgo: number, categoryId = '5.1.7') =>
  ({
    listingId: 'a-5',
    postDate: new Date(Date.now() - secondsAgo * 1000).toISOString(),
    listingCategory: { categoryV2: { id: categoryId } },
    locationDetails: { zipcode: '60201' },
    vehicleAttributes: { vehicleMiles: '81,000', vehicleYear: '2015' },
  }) as PostedListing;

const open = async (listing: PostedListing) => {
  await openScreen(() => <InstantOffer listing={listing} />);
  await act(async () => {});
};

const answer = (...buttons: { type: string; actionUrl?: string }[]) =>
  server.answer(GET_VEHICLE_INSTANT_OFFER, {
    getAutosInstantOffer: { showModal: true, modalData: { buttons } },
  });

test('leads to a dealer who would buy the car that was posted just now', async () => {
  const openPage = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
  answer({ type: 'Dismiss' }, { type: 'Actionable', actionUrl: 'https://dealer.test/5' });
  await open(posted(20));
  expect(server.sent('GetVehicleInstantOffer')[0]?.variables).toEqual({
    listingId: 'a-5',
    zip: '60201',
    miles: 81_000,
    year: 2015,
  });
  await userEvent.setup().press(await screen.findByRole('button', { name: 'See offer' }));
  expect(openPage).toHaveBeenCalledWith('https://dealer.test/5', expect.anything());
});

test('tells of an offer that has no page, too', async () => {
  answer();
  await open(posted(20));
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Done' }));
  expect(server.sent('GetVehicleInstantOffer')).toHaveLength(1);
});

test.each([
  ['an old listing that was changed', posted(31)],
  ['a motorcycle', posted(20, '5.2')],
])('asks nothing about %s', async (_, listing) => {
  await open(listing);
  expect(server.sent('GetVehicleInstantOffer')).toEqual([]);
});
