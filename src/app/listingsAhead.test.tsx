import { screen, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { LandingPageScreen } from '@/features/home/landing/LandingPageScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { splash } from '@/platform/screen/splash';
import { setOnboardingSteps } from '@/state/slices/onboarding';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';

const listing = (title: string) => ({
  __typename: 'ModularFeedTileListing' as const,
  tileType: ModularFeedTileType.Listing,
  tileId: title,
  listing: { listingId: title, title, image: { url: `https://photos.test/${title}` } },
});

test('Home finds the answer to the question that was asked before it was there', async () => {
  store.dispatch(setOnboardingSteps({ searchLocation: { completed: true } }));
  store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.6, zipcode: '62701' }));
  const banner = {
    __typename: 'ModularFeedTileBanner' as const,
    tileType: ModularFeedTileType.Banner,
    title: 'New',
  };
  const looseTiles = [listing('Chair'), listing('Lamp'), banner, listing('Desk')];
  server.answer(GetModularFeedDocument, { modularFeed: { looseTiles, modules: [] } });
  jest.spyOn(splash, 'coversHome').mockResolvedValue(true);
  const show = jest.spyOn(splash, 'showListings' as never);

  const questions = () => server.requests.filter(({ operationName }) => operationName === 'GetModularFeed');

  jest.requireActual('./listingsAhead');
  await waitFor(() => expect(questions()).toHaveLength(1));
  await openScreen(LandingPageScreen);

  expect(await screen.findByRole('button', { name: /Chair/ })).toBeOnTheScreen();
  expect(show.mock.lastCall).toEqual([
    [expect.objectContaining({ title: 'Chair' }), expect.objectContaining({ title: 'Lamp' })],
  ]);
  expect(questions()).toMatchObject([
    { variables: { input: { searchParams: [{ key: 'lat', value: '39.8' }, {}, {}] } } },
  ]);
});
