import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GET_SELLING_ITEM_DISCUSSIONS } from '@/graphql/generated/handwritten/selling';
import { GetSellingItemDashboardDocument, MarkListingSoldDocument } from '@/graphql/generated/my-listings';
import { ListingState } from '@/graphql/generated/schema';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute } from '@/navigation/routes/messages';
import { RateUserRoute } from '@/navigation/routes/people';
import { SellingItemDashboardScreen } from './SellingItemDashboardScreen';

jest.setTimeout(30_000);

const openRoute = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();

beforeEach(() => {
  openRoute.mockClear();
  server.answer(GetSellingItemDashboardDocument, {
    listingDashboardData: {
      listing: {
        id: '7',
        listingId: 'lamp-7',
        title: 'Lamp',
        price: '20',
        state: ListingState.Listed,
        itemActions: { allowRating: false },
      },
    },
  });
  server.answer(GET_SELLING_ITEM_DISCUSSIONS, {
    sellerDiscussionsPaged: {
      discussions: [
        { id: 'd1', buyer: { name: 'Ann' }, lastMessageText: 'Still there?', lastPostDate: '1700000000' },
      ],
    },
  });
});

const open = () =>
  openScreen(SellingItemDashboardScreen, {
    params: { listingId: 'lamp-7' },
    user: {},
    leadsTo: [MessagesRoute.Discussion, RateUserRoute.RateUser],
  });
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

it('leads to the post itself and to who has written about it', async () => {
  await open();
  await press('Edit post');
  expect(openRoute).toHaveBeenCalledWith(LDNavigableRoute.PostStack, { listingId: 'lamp-7', itemId: 7 });
  await press(/Still there/);
  expect(await screen.findByText(/"discussionId":"d1"/)).toBeVisible();
});

it('marks the listing sold once the seller is sure, and asks for a rating of the buyer', async () => {
  server.answer(MarkListingSoldDocument, { markListingSold: true });
  await open();
  await screen.findByText('Still there?');
  await press('Mark sold');
  expect(server.sent('MarkListingSold')).toHaveLength(0);
  const question = openRoute.mock.lastCall?.[1] as { onAffirm?: () => void };
  await act(async () => question.onAffirm?.());
  await waitFor(() => expect(screen.getByText(/^\/rate-user .*"listingId":"7"/)).toBeVisible());
  expect(server.sent('MarkListingSold')[0]?.variables).toEqual({ listingId: 'lamp-7' });
});
