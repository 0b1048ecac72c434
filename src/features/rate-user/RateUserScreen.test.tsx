import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { MY_OFFERS_SELLING } from '@/graphql/generated/listing-dashboard';
import { GetRateTransactionDocument, RateTransactionDocument } from '@/graphql/generated/ratings';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { RateUserRoute } from '@/navigation/routes/people';
import { pressBack } from '@/platform/screen/back.web';
import { RateUserScreen } from './RateUserScreen';

const user = userEvent.setup();
const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  user.press(await screen.findByRole(role, { name }));

const SELLER = 7;
const BUYER = 8;

/** A sale of which the signed-in person is one side. */
async function open(id: number, { isBuyerKnown = false, params = {}, refusals = [] as number[] } = {}) {
  let alreadyRated = false;
  const person = (userId: number, name: string) => ({ id: userId, profile: { name } });
  server.answer(GetRateTransactionDocument, () => {
    const code = refusals.shift();
    if (code) return refusal(code, `Refused with ${code}`);
    return {
      rateTransaction: {
        alreadyRated,
        confirmedBuyer: isBuyerKnown ? person(BUYER, 'Miles') : null,
        listing: { id: '1001', listingId: 'violin-1001', title: 'Violin', owner: person(SELLER, 'Olivia') },
        users: id === SELLER ? [person(BUYER, 'Miles'), person(9, 'Nora')] : [],
        starAttributes: [
          { stars: 1, attributes: ['Late'] },
          { stars: 2, attributes: ['Friendly', 'On time'] },
        ],
      },
    };
  });
  server.answer(RateTransactionDocument, () => {
    alreadyRated = true;
    return { rateTransaction: true };
  });
  await openScreen(RateUserScreen, {
    route: RateUserRoute.RateUser,
    params: { listingId: 'violin-1001', ...params },
    user: { id },
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });
}

const rated = () => server.sent('RateTransaction').map(({ variables }) => variables.data);

test('a seller says who has bought it, and rates them', async () => {
  await open(SELLER);
  expect(await screen.findByText('Rate Buyer')).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('radio', /Nora/);
  await press('button', 'Confirm');
  await act(async () => pressBack());
  await press('radio', /Miles/);
  await press('button', 'Confirm');
  expect(screen.getByRole('button', { name: 'Submit Rating' })).toBeDisabled();
  await press('radio', '1 star');
  await press('button', 'Late');
  // Other stars have other words.
  await press('radio', '2 stars');
  await press('button', 'On time');
  // What has been saved isn't told as failed, whatever the connection does next.
  server.answer(GetRateTransactionDocument, () => refusal(500));
  await press('button', 'Submit Rating');
  expect(await screen.findByText('Thanks for rating!')).toBeOnTheScreen();
  expect(screen.getByText('Miles')).toBeOnTheScreen();
  expect(rated()).toEqual([
    { listingId: 'violin-1001', userId: String(BUYER), stars: 2, attributes: ['On time'] },
  ]);
});

test('a sale that didn’t load is asked for again, unless nobody knows it', async () => {
  await open(SELLER, { refusals: [500, 404] });
  expect(await screen.findByText('Sorry, something went wrong')).toBeOnTheScreen();
  await press('button', 'Try again');
  expect(await screen.findByText('We can’t find this')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name: 'Cancel' })]);
});

test('a rating that wasn’t sent stays as it is, and one whose answer got lost counts', async () => {
  await open(BUYER);
  // Another phone's rating stands there already.
  server.answer(GetRateTransactionDocument, { rateTransaction: { alreadyRated: true } });
  server.answer(RateTransactionDocument, () => refusal('ALREADY_RATED'));
  await press('radio', '2 stars');
  await press('button', 'Friendly');
  await press('button', 'Submit Rating');
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByRole('radio', { name: '2 stars' })).toBeChecked();

  server.answer(RateTransactionDocument, () => {
    throw new TypeError('Network request failed');
  });
  await press('button', 'Submit Rating');
  expect(await screen.findByText('Thanks for rating!')).toBeOnTheScreen();
});

test('a buyer rates the seller', async () => {
  await open(BUYER);
  expect(await screen.findByText('Rate Seller')).toBeOnTheScreen();
  expect(screen.getByText('Olivia')).toBeOnTheScreen();
  await press('radio', '2 stars');
  await press('button', 'Submit Rating');
  await waitFor(() => expect(rated()).toMatchObject([{ userId: String(SELLER), stars: 2 }]));
});

test('a buyer who is known already need not be chosen', async () => {
  await open(SELLER, { isBuyerKnown: true });
  await press('radio', '2 stars');
  await press('button', 'Submit Rating');
  await waitFor(() => expect(rated()).toMatchObject([{ userId: String(BUYER), stars: 2 }]));
});

test.each([
  ['a subscription looks for the next item to promote', true, 1],
  ['a promotion for some days has ended with the sale', false, 0],
])('%s', async (_, hasActiveSubscription, count) => {
  server.answer(MY_OFFERS_SELLING, { fetchMyOfferSellingData: { listings: [] } });
  await open(SELLER, { params: { isPromoted: true, hasActiveSubscription } });
  await press('radio', /Sold it somewhere else/);
  await press('button', 'Confirm');
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
  await routerIsFree();
  expect(server.sent('MyOffersSelling')).toHaveLength(count);
});

test('a sale that took place elsewhere is over', async () => {
  await open(SELLER);
  await press('radio', /Sold it somewhere else/);
  await press('button', 'Confirm');
  await waitFor(() => expect(rated()).toEqual([{ listingId: 'violin-1001' }]));
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
});
