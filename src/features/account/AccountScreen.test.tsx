import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AccountScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { lastAccountRefresh, markAccountAsStale } from '@/domain/account/accountRefresh';
import { openScreen, routerIsFree, server, signIn } from '@/domain/testing/openScreen';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { navigationRef } from '@/navigation/navigationRef';
import { LogOutDialogRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AccountScreen } from './AccountScreen';
import { ACCOUNT_DATA_STALE_TIME } from './useFreshAccount';

const user = {
  profile: { firstName: 'Casey', name: 'Casey M', followers: 1, following: 12_345, isEmailVerified: true },
  account: { email: 'casey@example.com' },
};

test('shows who is signed in, and leads to the people who follow them', async () => {
  await openScreen(AccountScreen, { user, leadsTo: [LDNavigableRoute.FollowingFollowers] });
  expect(await screen.findByRole('heading', { name: 'Casey' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '12,345 Following' })).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('button', { name: '1 Follower' }));
  expect(await screen.findByText(/^\/following-followers .*"selectedTabProp":"Followers"/)).toBeOnTheScreen();
});

test('says on how many days in a row somebody has been here', async () => {
  await openScreen(AccountScreen, { user: { profile: { dailyStreak: 5 } } });
  expect(await screen.findByText('5 days in a row on Lindora')).toBeOnTheScreen();
});

test('says where the stars of a car dealer come from, and makes up no number of ratings', async () => {
  const profile = { firstName: 'Casey', isAutosDealer: true, ratingSummary: { average: 4.5, count: 3 } };
  await openScreen(AccountScreen, { user: { profile } });
  expect(await screen.findByText('(Google reviews)')).toBeOnTheScreen();
  expect(screen.getByLabelText('Rated 4.5 out of 5')).toBeOnTheScreen();
});

test('loads the user anew after five minutes, or once they follow somebody else', async () => {
  const open = { user, leadsTo: [LDNavigableRoute.FollowingFollowers] };
  await lastAccountRefresh.setItem(Date.now());
  await openScreen(AccountScreen, open);
  const lookAgain = async () => {
    await routerIsFree();
    await userEvent.setup().press(await screen.findByRole('button', { name: '1 Follower' }));
    await screen.findByText(/^\/following-followers/);
    await act(async () => navigationRef.goBack());
  };
  await lookAgain();
  expect(server.sent('GetAuthUser')).toHaveLength(1);

  await lastAccountRefresh.setItem(Date.now() - ACCOUNT_DATA_STALE_TIME - 1);
  await lookAgain();
  await waitFor(() => expect(server.sent('GetAuthUser')).toHaveLength(2));

  markAccountAsStale();
  await lookAgain();
  await waitFor(() => expect(server.sent('GetAuthUser')).toHaveLength(3));
});

test('offers to try again, or to log out, when the account can’t be loaded', async () => {
  signIn();
  let fails = true;
  server.answer(GetAuthUserDocument, () => {
    if (fails) throw new Error('Down');
    return { me: { id: 7, ...user } };
  });
  await openScreen(AccountScreen, { leadsTo: [LogOutDialogRoute.LogOutDialog] });
  expect(await screen.findByRole('button', { name: 'Log out' }, { timeout: 10_000 })).toBeOnTheScreen();
  fails = false;
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  expect(await screen.findByRole('heading', { name: 'Casey' })).toBeOnTheScreen();
});

test('a verified address has nothing more to verify', async () => {
  const click = jest.spyOn(LDAccountAnalyticsController, 'trackMyAccountUIEventClick');
  await openScreen(AccountScreen, { user, leadsTo: [LDNavigableRoute.VerifyEmail] });
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Email verified' }));
  expect(click).toHaveBeenCalledWith(AccountScreenElement.EmailVerifiedIcon);
  expect(screen.getByRole('heading', { name: 'Casey' })).toBeOnTheScreen();
});
