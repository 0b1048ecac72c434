import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import {
  CERTALO_APPLICATION_QUERY,
  SUBMIT_CERTALO_VERIFICATION_MUTATION,
} from '@/graphql/generated/identity';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { identityCheck } from '@/platform/services/identityCheck';
import { CertaloVerifyScreen } from './CertaloVerifyScreen';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const takePhotos = jest.spyOn(identityCheck, 'start');
beforeEach(() => jest.clearAllMocks());

async function open() {
  server.answer(CERTALO_APPLICATION_QUERY, {
    certaloApplication: { applicantId: 'applicant-1', sdkToken: 'sdk-token' },
  });
  await openScreen(CertaloVerifyScreen, {
    route: LDNavigableRoute.CertaloVerify,
    user: {},
    leadsTo: [AccountVerificationRoute.AccountVerificationStatus],
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
  });
  return userEvent.setup();
}

const press = async (user: ReturnType<typeof userEvent.setup>, name: string) =>
  user.press(await screen.findByRole('button', { name }));

test('sends photos that did not arrive again, without taking new ones, and then waits for the result', async () => {
  takePhotos.mockResolvedValue();
  const user = await open();
  await press(user, 'Verify official ID');
  expect(await screen.findByText(/^Document upload failed/)).toBeOnTheScreen();
  expect(presentError).toHaveBeenCalledTimes(1);

  server.answer(SUBMIT_CERTALO_VERIFICATION_MUTATION, { submitCertaloVerification: true });
  await press(user, 'Verify official ID');
  await press(user, 'Got it');
  expect(takePhotos).toHaveBeenCalledTimes(1);
  expect(server.sent('SubmitCertaloVerification').at(-1)?.variables).toEqual({
    token: 'applicant-1',
    scanService: 'onfido',
    userAcceptedToS: true,
  });
  expect(await screen.findByText(/we'll notify you via email/)).toBeOnTheScreen();

  await press(user, 'Back');
  expect(
    await screen.findByText(/^AccountVerificationStatus .*"type":"certalo","status":"pending"/),
  ).toBeOnTheScreen();
});

test('says nothing when people leave the photos, and leads back to where they were', async () => {
  takePhotos.mockRejectedValue(Object.assign(new Error('left'), { code: 'userExit' }));
  const user = await open();
  await press(user, 'Verify official ID');
  expect(presentError).not.toHaveBeenCalled();
  expect(server.sent('SubmitCertaloVerification')).toEqual([]);

  await press(user, 'Back');
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
});
