import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { SelfDeactivateDocument, SelfDeleteDocument } from '@/graphql/generated/account-closing';
import { LogoutDocument } from '@/graphql/generated/session';
import { layOutAt } from '@/kit/testing/layOutAt';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { AccountDeactivationDeletionNavigator } from './AccountDeactivationDeletionNavigator';

// The list of reasons hangs below its field.
beforeEach(() => {
  layOutAt(0, 0, 300, 48);
});

const press = async (name: string | RegExp, role: 'button' | 'menuitem' | 'radio' = 'button') => {
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole(role, { name }));
};

async function openWith(reason: string, note?: string) {
  await openScreen(AccountDeactivationDeletionNavigator, {
    route: AccountSettingsRoute.AccountDeactivationDeletionStack,
    user: { profile: { name: 'Maya Torres', dateJoined: '2019-01-01' } },
    leadsTo: [CoreRoute.RootBottomTab, LDNavigableRoute.AuthStack],
  });
  expect(await screen.findByText('Joined Jan 2019')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Reason for deactivation / deletion');
  await press(reason, 'menuitem');
  if (note) await userEvent.setup().type(screen.getByLabelText('Tell us more'), note);
  await press('Next');
}

/** The first tap opens a page whose button stands in the same place. */
async function doubleTap(...names: [string, string]) {
  await routerIsFree();
  const nativeEvent = { pageX: 195, pageY: names[0].length * 40 };
  for (const name of names) fireEvent.press(await screen.findByRole('button', { name }), { nativeEvent });
}

/** Nothing calls it back once it is sent, and an earlier step would look as if it had been. */
async function stays(request: string) {
  await waitFor(() => expect(server.sent(request).length).toBeGreaterThan(0));
  await act(async () => navigationRef.goBack());
  expect(screen.getByRole('button', { name: 'Begin deletion' })).toBeOnTheScreen();
}

test('deletes an account once, however often the log-out fails', async () => {
  await openWith('Other', 'Moving abroad');
  await routerIsFree();
  act(() => navigationRef.goBack());
  await press('Next');
  await press(/^Delete account/, 'radio');
  await press('Next');

  await press('Begin deletion');
  expect(await screen.findByText(/may be closed already/)).toBeOnTheScreen();
  server.answer(SelfDeleteDocument, () => refusal(500));
  await press('Begin deletion');
  expect(await screen.findByText(/^There has been an error when deleting/)).toBeOnTheScreen();
  expect(selectHasAuthTokens(store.getState())).toBe(true);

  const answerDeletion = server.hold('SelfDelete');
  const answerLogout = server.hold('Logout');
  await press('Begin deletion');
  await stays('SelfDelete');
  answerDeletion({ data: { selfDelete: true } });
  await stays('Logout');
  answerLogout(refusal('INTERNAL_SERVER_ERROR'));
  expect(await screen.findByText(/^Something went wrong when logging out/)).toBeOnTheScreen();

  server.answer(LogoutDocument, { logout: true });
  await press('Begin deletion');
  expect(await screen.findByText('Your account will be deleted')).toBeOnTheScreen();
  // Nobody is logged in any more, but people see which account it was.
  expect(screen.getByText('Maya Torres')).toBeOnTheScreen();
  expect(selectHasAuthTokens(store.getState())).toBe(false);
  expect(server.sent('SelfDelete').map(({ variables }) => variables)).toEqual(
    Array(3).fill({ input: { notes: 'Other. Moving abroad' } }),
  );

  await press('Close');
  expect(await screen.findByText(/^RootBottomTab/)).toBeOnTheScreen();
});

test('leads from a deactivated account to the log-in, above Home', async () => {
  server.answer(SelfDeactivateDocument, { selfDeactivate: true });
  server.answer(LogoutDocument, { logout: true });
  await openWith('I prefer other marketplace apps');
  await press(/^Delete account/, 'radio');
  await doubleTap('Next', 'Deactivate instead');
  await doubleTap('Deactivate instead', 'Deactivate account');
  expect(server.sent('SelfDeactivate')).toHaveLength(0);
  await press('Deactivate account');
  await press('Reactivate account');
  await waitFor(() => expect(screen.getByText(/^\/?auth/i)).toBeOnTheScreen());
});
