import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetAdPlacementsDocument, GetAdsByQuantityDocument } from '@/graphql/generated/listing-ad-tiles';
import { useListingAdTiles } from './useListingAdTiles';

const listing = { listingId: 'lamp-7', listingCategory: { categoryV2: { id: '5.1' } } };

function Page() {
  const { adPlacements, adTiles, experimentId, error } = useListingAdTiles(listing, { latitude: 41 });
  if (error instanceof Error) return <Text>{error.message}</Text>;
  return <Text>{`${adPlacements?.length} places, ${adTiles?.length} ads, ${experimentId}`}</Text>;
}

test('asks for ads for all places but those of neighbors', async () => {
  server.answer(GetAdPlacementsDocument, {
    adPlacements: {
      experimentId: 'e-1',
      adPlacements: [{ adType: 'LOCAL_DISPLAY' }, { adType: 'NATIVE', quantity: 2 }],
    },
  });
  server.answer(GetAdsByQuantityDocument, { adsByQuantity: { adTiles: [{}] } });
  await openScreen(Page);
  expect(await screen.findByText('2 places, 1 ads, e-1')).toBeOnTheScreen();
  expect(server.sent('GetAdsByQuantity')[0]?.variables).toEqual({
    input: {
      componentId: 'ITEM_DETAIL',
      listingId: 'lamp-7',
      categoryId: '5.1',
      latitude: 41,
      experimentId: 'e-1',
      adSearchGroups: [{ adType: 'NATIVE', quantity: 2, adTileConfigs: [] }],
    },
  });
});

test('says which of the two answers is missing', async () => {
  server.answer(GetAdPlacementsDocument, { adPlacements: { adPlacements: [] } });
  await openScreen(Page);
  expect(await screen.findByText('No adsByQuantity!')).toBeOnTheScreen();
});
