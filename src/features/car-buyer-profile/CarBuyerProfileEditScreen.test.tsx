import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import {
  CAR_BUYER_PROFILE,
  NUDGE_CAR_BUYER_PROFILE,
  SAVE_AND_SEND_CAR_BUYER_PROFILE,
} from '@/graphql/generated/car-buyer-profile';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { CarBuyerProfileEditScreen } from './CarBuyerProfileEditScreen';

const press = async (name: string) => {
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name }));
};

async function open() {
  server.answer(CAR_BUYER_PROFILE, { autoBuyerProfile: null });
  server.answer(NUDGE_CAR_BUYER_PROFILE, { nudgeForCarBuyerProfile: true });
  await openScreen(CarBuyerProfileEditScreen, {
    route: LDNavigableRoute.CarBuyerProfile,
    params: { listingId: '4711', nudgeOnCancel: true },
    user: { profile: { name: 'Maya Torres', phoneNumber: '2175550101', isPhoneNumberVerified: false } },
  });
  expect(await screen.findByDisplayValue('Maya Torres')).toBeOnTheScreen();
}

test('wants one way to answer, and sends it to the dealer', async () => {
  server.answer(SAVE_AND_SEND_CAR_BUYER_PROFILE, { saveAndSendCarBuyerProfile: true });
  await open();
  await press('Save and send to dealer');
  expect(await screen.findByText(/Please enter a phone number or an email$/)).toBeOnTheScreen();

  await userEvent.setup().type(screen.getByLabelText('Phone number'), '2175550101');
  await press('Save and send to dealer');
  expect(await screen.findByText('Saved and sent to the dealer')).toBeOnTheScreen();
  expect(server.sent('saveAndSendCarBuyerProfile').map(({ variables }) => variables)).toEqual([
    {
      itemId: { itemId: '4711' },
      buyerProfile: { name: 'Maya Torres', phoneNumber: '2175550101', email: '' },
    },
  ]);
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
  expect(server.sent('nudgeForCarBuyerProfile')).toHaveLength(0);
});

test('offers no form in place of a stored profile that gets lost', async () => {
  const stored = { name: 'Maya T.', phoneNumber: null, email: 'cars@maya.test' };
  server.answer(CAR_BUYER_PROFILE, () => refusal('INTERNAL_SERVER_ERROR'));
  await openScreen(CarBuyerProfileEditScreen, {
    route: LDNavigableRoute.CarBuyerProfile,
    params: { listingId: '4711' },
    user: { profile: { name: 'Maya Torres' } },
  });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  expect(screen.queryByDisplayValue('Maya Torres')).not.toBeOnTheScreen();
  server.answer(CAR_BUYER_PROFILE, { autoBuyerProfile: stored });
  await press('Try again');
  expect(await screen.findByDisplayValue('cars@maya.test')).toBeOnTheScreen();
});

test('reminds whoever leaves without saving', async () => {
  await open();
  await press('Close');
  await waitFor(() => expect(server.sent('nudgeForCarBuyerProfile')).toHaveLength(1));
});
