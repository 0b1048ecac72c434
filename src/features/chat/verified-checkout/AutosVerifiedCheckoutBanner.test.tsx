import { screen, userEvent } from '@testing-library/react-native';
import * as events from '@/analytics/logEvent';
import { forceExperiments } from '@/config/experiments/experimentClient';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetChatDiscussionDocument } from '@/graphql/generated/chat';
import { AutosRoute } from '@/navigation/routes/itemDetail';
import { MessagesRoute } from '@/navigation/routes/messages';
import { DiscussionScreen } from '../DiscussionScreen';
import { BUYER_ID, createConversation, SELLER_ID } from '../testing/createConversation';

type Steps = [buyer: number, seller: number];

beforeEach(() => forceExperiments({ autos_verified_checkout: { enabled: true } }));
afterEach(() => {
  forceExperiments({});
  jest.restoreAllMocks();
});

async function open(userId: number, steps?: Steps, isSold = false) {
  const conversation = createConversation();
  conversation.say(BUYER_ID, 'Does it run?');
  const { chatDiscussion } = conversation.answer().data;
  const otherId = userId === SELLER_ID ? BUYER_ID : SELLER_ID;
  server.answer(GetChatDiscussionDocument, {
    chatDiscussion: {
      ...chatDiscussion,
      listing: {
        ...chatDiscussion.listing,
        isAutosPost: true,
        isSold,
        locationDetails: { zipcode: '62702' },
      },
      otherUserProfile: { ...chatDiscussion.otherUserProfile, userId: otherId },
      autosVerifiedCheckoutTransaction: steps && {
        landingUrl: 'https://caramel.test/sales/1',
        buyerTransactionStep: steps[0],
        buyerTransactionSteps: 3,
        sellerTransactionStep: steps[1],
        sellerTransactionSteps: 4,
      },
    },
  });
  await openScreen(DiscussionScreen, {
    route: MessagesRoute.Discussion,
    params: { discussionId: '7' },
    user: { id: userId },
    leadsTo: [AutosRoute.AutosStartVerifiedCheckout, AutosRoute.AutosVerifiedCheckout],
  });
  await screen.findByText('Does it run?');
}

const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));

test.each([
  [BUYER_ID, 'Buy with Lindora Verified Checkout'],
  [SELLER_ID, 'Sell with Lindora Verified Checkout'],
])('person %s starts the checkout with the ids of both', async (userId, title) => {
  const log = jest.spyOn(events, 'logEvent');
  await open(userId);
  expect(screen.getByText(title)).toBeOnTheScreen();
  await press('Get started');
  const params = { listingId: 'mantel-clock-1001', buyerId: '101', sellerId: '105', discussionId: '7' };
  expect(await screen.findByText(`AutosStartVerifiedCheckout ${JSON.stringify(params)}`)).toBeOnTheScreen();
  const logged = log.mock.calls.filter(([name]) => name === 'autos_verified_checkout_ui_event');
  expect(logged.map(([, event]) => event)).toMatchObject([
    { action_type: 'Show', banner_text: title, banner_cta_text: 'Get started', screen_name: 'Discussion' },
    { action_type: 'Click', banner_text: title, banner_cta_text: 'Get started' },
  ]);
});

test.each<[number, Steps, string, string, string[]]>([
  [BUYER_ID, [3, 1], 'Your Verified Checkout steps are done', 'View', ['3/3', '1/4']],
  [SELLER_ID, [3, 1], 'Continue Verified Checkout', 'Continue', ['1/4', '3/3']],
  [SELLER_ID, [3, 4], 'Checkout complete. See next steps.', 'Continue', []],
])('person %s after %j steps reads "%s"', async (userId, steps, title, button, progress) => {
  await open(userId, steps);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryAllByText(/^\d\/\d$/).map(({ props }) => props.children)).toEqual(progress);
  await press(button);
  expect(await screen.findByText(/^AutosVerifiedCheckout .*caramel.test/)).toBeOnTheScreen();
});

test('no checkout is offered for a car that is sold', async () => {
  await open(BUYER_ID, undefined, true);
  expect(screen.queryByRole('button', { name: 'Get started' })).not.toBeOnTheScreen();
});
