import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createListing } from '@/domain/testing/createListing';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetListingDetailByListingIdDocument } from '@/graphql/generated/listing-detail';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useGetItemOwnerByListingId } from './useGetItemOwnerByListingId';

const Owner = () => (
  <Text>{useGetItemOwnerByListingId(useRouteParams<{ id: string }>().id) ?? 'Nobody'}</Text>
);

it('finds out whose an item is, and asks nothing about none', async () => {
  const listing = createListing();
  server.answer(GetListingDetailByListingIdDocument, { listing });
  await openScreen(Owner, { params: { id: '' } });
  expect(screen.getByText('Nobody')).toBeOnTheScreen();
  expect(server.sent('GetListingDetailByListingId')).toEqual([]);
  screen.unmount();
  await openScreen(Owner, { params: { id: listing.listingId } });
  expect(await screen.findByText(String(listing.owner?.id))).toBeOnTheScreen();
});
