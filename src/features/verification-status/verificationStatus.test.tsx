import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { LdCertaloStatus } from '@/graphql/generated/schema';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { setAppState } from '@/platform/device/appStateSource.web';
import { AccountVerificationCompletedScreen } from './AccountVerificationCompletedScreen';
import { AccountVerificationStatusScreen } from './AccountVerificationStatusScreen';

const { AccountVerificationCompleted, AccountVerificationStatus, VerifyPhone } = AccountVerificationRoute;

const userWith = (profile: { isPhoneNumberVerified: boolean; isEmailVerified: boolean }) => ({
  id: 7,
  account: { facebookId: '12' },
  profile: {
    ...profile,
    certaloVerificationStatus: LdCertaloStatus.CertaloVerified,
    avatars: { useDefaultAvatar: false },
  },
});

const open = (user: ReturnType<typeof userWith>, params?: object) =>
  openScreen(AccountVerificationStatusScreen, {
    route: AccountVerificationStatus,
    params,
    user,
    leadsTo: [VerifyPhone],
    screens: { [AccountVerificationCompleted]: AccountVerificationCompletedScreen },
  });

const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));
const shownRoute = () => navigationRef.getCurrentRoute()?.name;

test('celebrates as soon as the last verification is done, before the server tells of it', async () => {
  await open(userWith({ isPhoneNumberVerified: false, isEmailVerified: true }), {
    verificationType: { type: 'phone', status: 'verified' },
  });
  expect(await screen.findByText('You did it!')).toBeOnTheScreen();
  await press('Done');
  await waitFor(() => expect(shownRoute()).toBe('Home'));
});

test('starts only what is still open', async () => {
  await open(userWith({ isPhoneNumberVerified: false, isEmailVerified: false }), {
    verificationType: { type: 'email', status: 'pending' },
  });
  expect(await screen.findByText('Email verification pending...')).toBeOnTheScreen();
  expect(screen.getByText('Completing your profile builds trust on Lindora.')).toBeOnTheScreen();
  await press('Email');
  await press('Photo');
  expect(shownRoute()).toBe(AccountVerificationStatus);
  await press('Phone');
  await waitFor(() => expect(shownRoute()).toBe(VerifyPhone));
});

test('sees what was verified in another app once people return from there', async () => {
  await open(userWith({ isPhoneNumberVerified: true, isEmailVerified: false }));
  expect(await screen.findByText("Let's check another off the list:")).toBeOnTheScreen();

  let answer = () => {};
  const me = userWith({ isPhoneNumberVerified: true, isEmailVerified: true });
  server.answer(
    GetAuthUserDocument,
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ me });
      }),
  );
  act(() => {
    setAppState('background');
    setAppState('active');
  });
  expect(await screen.findByText('Verifying...')).toBeOnTheScreen();
  await act(async () => answer());
  expect(await screen.findByText('You did it!')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('Verifying...')).not.toBeOnTheScreen());
});
