import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetExternalAdsDocument } from '@/graphql/generated/external-ads';
import { GetSellingItemDashboardDocument, MarkListingSoldDocument } from '@/graphql/generated/my-listings';
import { ListingState } from '@/graphql/generated/schema';
import { GET_SELLING_ITEM_DISCUSSIONS } from '@/graphql/generated/selling';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute } from '@/navigation/routes/messages';
import { RateUserRoute } from '@/navigation/routes/people';
import * as pixel from '@/platform/network/pixel';
import { SellingItemDashboardScreen } from './SellingItemDashboardScreen';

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
  expect(openRoute).toHaveBeenCalledWith(
    LDNavigableRoute.PostStack,
    { listingId: 'lamp-7', itemId: 7 },
    expect.anything(),
  );
  await press(/Still there/);
  expect(await screen.findByText(/"discussionId":"d1"/)).toBeVisible();
});

it('tells which buyers wait for an answer, and what is known of them', async () => {
  const posted = { lastMessageText: 'Hello', lastPostDate: '1700000000' };
  const readAt = (lastReadDate: string | null) => ({ readStatus: { lastReadDate } });
  const visualTags = [{ tag: 'high_intent_buyer', type: 'intent', displayText: 'Ready to buy' }];
  server.answer(GET_SELLING_ITEM_DISCUSSIONS, {
    sellerDiscussionsPaged: {
      discussions: [
        { id: 'd1', buyer: { name: 'Ann', isCertaloVerified: true }, ...posted, ...readAt(null) },
        { id: 'd2', buyer: { name: 'Bob' }, ...posted, ...readAt('1699999999'), visualTags },
        { id: 'd3', buyer: { name: 'Cleo' }, ...posted, ...readAt('1700000000') },
      ],
    },
  });
  await open();
  expect(await screen.findByLabelText('Unread, Ann')).toBeVisible();
  expect(screen.getByLabelText('Unread, Bob')).toBeVisible();
  expect(screen.getByText('Cleo')).toBeVisible();
  expect(screen.queryByLabelText('Unread, Cleo')).not.toBeOnTheScreen();
  expect(screen.getByLabelText('Certalo')).toBeVisible();
  expect(screen.getByText('Ready to buy')).toBeVisible();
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

it('asks for no rating over what a seller does by then', async () => {
  const answer = server.hold('MarkListingSold');
  await open();
  await screen.findByText('Still there?');
  await press('Mark sold');
  const question = openRoute.mock.lastCall?.[1] as { onAffirm?: () => void };
  await act(async () => question.onAffirm?.());
  act(() => navigationRef.goBack());
  await act(async () => answer({ data: { markListingSold: true } }));
  expect(await screen.findByText('Marked sold')).toBeOnTheScreen();
  await routerIsFree();
  expect(screen.queryByText(/^\/rate-user/)).not.toBeOnTheScreen();
});

it('thanks a seller with offers of partners, who hear of each answer, until none is left', async () => {
  const offer = (title: string) => ({
    __typename: 'AdsPostXAd' as const,
    ldAdId: title,
    clickFeedbackUrl: `https://partner.test/${title}/accepted`,
    offer: {
      title,
      ctaYes: 'Yes, I would love some',
      ctaNo: 'Not now',
      beacons: { noThanksClick: `http://partner.test/${title}/declined` },
    },
  });
  const told = jest.spyOn(pixel, 'callPixel').mockResolvedValue();
  server.answer(MarkListingSoldDocument, { markListingSold: true });
  server.answer(GET_SELLING_ITEM_DISCUSSIONS, { sellerDiscussionsPaged: { discussions: [] } });
  server.answer(GetExternalAdsDocument, { getExternalAds: { ads: [offer('Coffee'), offer('Seeds')] } });
  await open();
  await press('Mark sold');
  const question = openRoute.mock.lastCall?.[1] as { onAffirm?: () => void };
  await act(async () => question.onAffirm?.());

  expect(await screen.findByText('Coffee')).toBeOnTheScreen();
  const [yes, ...others] = screen.getAllByRole('button', { name: 'Yes, please' });
  expect(others).toHaveLength(1);
  if (yes) await userEvent.press(yes);
  expect(told).toHaveBeenCalledWith('https://partner.test/Coffee/accepted');
  const sayNo = async () => {
    const [no] = screen.getAllByRole('button', { name: 'Not now' });
    if (no) await userEvent.press(no);
  };
  await sayNo();
  expect(screen.queryByText('Coffee')).not.toBeOnTheScreen();
  expect(told).toHaveBeenCalledWith('https://partner.test/Coffee/declined');
  await sayNo();
  await waitFor(() => expect(screen.queryByText('Seeds')).not.toBeOnTheScreen());
});
