import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { MERCHANT_ITEMS_QUERY, MERCHANT_PROFILE_QUERY } from '@/graphql/generated/merchants';
import { MerchantFeature } from '@/graphql/generated/schema';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MerchantProfileScreen } from './MerchantProfileScreen';

const open = () =>
  openScreen(MerchantProfileScreen, {
    route: LDNavigableRoute.MerchantProfile,
    params: { uuid: '107' },
    leadsTo: [ItemDetailRoute.ItemDetail, LDNavigableRoute.ErrorDialog],
  });

const store = { id: '107', storeName: 'Prairie Vintage', legacyUserOwner: 107 };

test('shows what a store sells, and a failure as one', async () => {
  server.answer(MERCHANT_PROFILE_QUERY, {
    publicMerchantProfile: { ...store, features: [MerchantFeature.ECommerceSeller] },
  });
  await open();
  expect(await screen.findByText('Verified Pro Seller')).toBeOnTheScreen();
  expect(screen.queryByText('No items for sale')).not.toBeOnTheScreen();

  // Lost connections are tried again a few times first.
  const retry = await screen.findByRole('button', { name: 'Try again' }, { timeout: 15_000 });
  const items = [{ id: '1', listingId: 'l-1', title: 'Oak stool' }];
  server.answer(MERCHANT_ITEMS_QUERY, { merchantItems: { items, continuationToken: null } });
  const user = userEvent.setup();
  await user.press(retry);
  await user.press(await screen.findByRole('button', { name: /^Oak stool/ }));
  expect(await screen.findByText(/^ItemDetail .*"l-1"/)).toBeOnTheScreen();
});

test('asks for no items of an advertiser, nor of a store that has left', async () => {
  server.answer(MERCHANT_PROFILE_QUERY, {
    publicMerchantProfile: {
      ...store,
      features: [MerchantFeature.LocalDisplayAds],
      emailAddress: 'a@b.test',
    },
  });
  await open();
  expect(await screen.findByRole('link', { name: 'Lindora advertiser' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Contact business' })).toBeOnTheScreen();

  server.answer(MERCHANT_PROFILE_QUERY, {
    publicMerchantProfile: { ...store, features: [MerchantFeature.ECommerceSeller], notActive: true },
  });
  await open();
  expect(await screen.findByText(/^\/error-dialog .*User account disabled/)).toBeOnTheScreen();
  expect(server.sent('MerchantPublicProfileUserItems')).toHaveLength(0);
});
