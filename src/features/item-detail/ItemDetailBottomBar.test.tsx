import { act, screen, userEvent } from '@testing-library/react-native';
import { createListing } from '@/domain/testing/createListing';
import { openScreen } from '@/domain/testing/openScreen';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { PromotedProductsRoute } from '@/navigation/routes/selling';
import { ItemDetailBottomBar } from './ItemDetailBottomBar';
import { type ItemDetailData, ItemDetailDataContext } from './ItemDetailDataContext';

const MINUTE = 60_000;

let data: ItemDetailData;

const Bar = () => (
  <ItemDetailDataContext value={data}>
    <ItemDetailBottomBar />
  </ItemDetailDataContext>
);

const open = (
  { isPremium = true, ...facts }: Partial<ListingDetailFragment> & { isPremium?: boolean },
  screenParams: ItemDetailData['screenParams'] = {},
) => {
  const postDate = new Date(Date.now() - 10 * MINUTE).toISOString();
  const loadedListing = createListing({ postDate, ...facts });
  const listing = { postDate: loadedListing.postDate };
  data = { listing, loadedListing, screenParams, loading: false, refetch: async () => {} };
  return openScreen(Bar, {
    user: { account: { isPremium } },
    leadsTo: [PromotedProductsRoute.PromotedPopUp],
  });
};

it('tells members how long they are alone with a new item, and explains why', async () => {
  await open({});
  expect(await screen.findByText(/^Premium early access (20:00|19:5\d)$/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'About early access' }));
  expect(await screen.findByText(/your messages will always be at the top/)).toBeOnTheScreen();
});

it.each<[string, Parameters<typeof open>]>([
  ['to others', [{ isPremium: false }]],
  ['of their own item', [{ isOwnItem: true }]],
  ['of a sold one', [{ isSold: true }]],
  ['of an older one', [{ postDate: new Date(Date.now() - 31 * MINUTE).toISOString() }]],
  ['of a promoted one, which everybody sees', [{}, { isPromoted: true }]],
])('says nothing of it %s', async (_name, opening) => {
  await open(...opening);
  await act(async () => {});
  expect(screen.queryByText(/early access/)).not.toBeOnTheScreen();
});
