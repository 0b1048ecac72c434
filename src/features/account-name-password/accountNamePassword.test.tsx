import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { CHANGE_PASSWORD_MUTATION, UPDATE_NAME_MUTATION } from '@/graphql/generated/account-details';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AccountPasswordChangeScreen } from './AccountPasswordChangeScreen';
import { UpdateNameScreen } from './UpdateNameScreen';

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
async function type(label: string, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await wait();
}
const shownRoute = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the name', () => {
  const sent = () => server.sent('UpdateName').map(({ variables }) => variables.name);

  beforeEach(async () => {
    await openScreen(UpdateNameScreen, {
      route: LDNavigableRoute.UpdateName,
      user: { profile: { firstName: 'Sam' } },
      leadsTo: [LDNavigableRoute.ErrorDialog],
    });
    await wait();
  });

  test('is saved as typed, and the signed-in person loaded anew', async () => {
    server.answer(UPDATE_NAME_MUTATION, { updateName: true });
    expect(screen.getByLabelText('First name')).toHaveProp('value', 'Sam');
    await type('First name', 'x'.repeat(31));
    expect(screen.getByText(/Must be 30 characters or fewer/)).toBeOnTheScreen();
    await press('Save');
    expect(sent()).toEqual([]);

    const loads = server.sent('GetAuthUser').length;
    await type('First name', 'x'.repeat(30));
    await press('Save');
    expect(sent()).toEqual(['x'.repeat(30)]);
    expect(server.sent('GetAuthUser')).toHaveLength(loads + 1);
    expect(shownRoute()).toBe('Home');
  });

  test('stays in the field when it is refused', async () => {
    server.answer(UPDATE_NAME_MUTATION, () => refusal('INVALID_NAME'));
    await type('First name', '  ');
    await press('Save');
    expect(shownRoute()).toBe(LDNavigableRoute.ErrorDialog);
    act(() => navigationRef.goBack());
    await wait();
    expect(screen.getByLabelText('First name')).toHaveProp('value', '  ');
  });
});

describe('the password', () => {
  const sent = () => server.sent('ChangePassword').map(({ variables }) => variables);
  async function fill(current: string, next: string, confirmation = next) {
    await type('Current password', current);
    await type('New password', next);
    await type('Confirm new password', confirmation);
  }

  beforeEach(async () => {
    await openScreen(AccountPasswordChangeScreen, {
      route: LDNavigableRoute.AccountPasswordChange,
      user: { account: { email: 'sam@lindora.test' } },
      leadsTo: [LDNavigableRoute.ErrorDialog, LDNavigableRoute.PasswordReset],
      screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
    });
    await wait();
  });

  test('is sent once it is long enough and typed twice alike, and the success closes the screen', async () => {
    server.answer(CHANGE_PASSWORD_MUTATION, { changePassword: true });
    await fill('secret', 'short');
    await press('Change password');
    expect(screen.getByText(/Must be 6 characters or more/)).toBeOnTheScreen();
    await fill('secret', 'longer', 'langer');
    await press('Change password');
    expect(screen.getByText(/The passwords don’t match/)).toBeOnTheScreen();
    expect(sent()).toEqual([]);

    await type('Confirm new password', 'longer');
    await press('Change password');
    expect(sent()).toEqual([{ userId: '7', oldPassword: 'secret', newPassword: 'longer' }]);
    expect(screen.getByText('Password changed')).toBeOnTheScreen();
    await press('Got it');
    expect(shownRoute()).toBe('Home');
  });

  test('isn’t changed with a wrong current one, which can be mended without typing the rest again', async () => {
    server.answer(CHANGE_PASSWORD_MUTATION, () => refusal('INVALID_CURRENT_PASSWORD'));
    await fill('guess', 'longer');
    await press('Change password');
    expect(screen.getByText(/This isn’t your current password/)).toBeOnTheScreen();
    expect(screen.getByLabelText('New password')).toHaveProp('value', 'longer');

    server.answer(CHANGE_PASSWORD_MUTATION, () => refusal('TOO_MANY_ATTEMPTS'));
    await type('Current password', 'secret');
    expect(screen.queryByText(/This isn’t your current password/)).not.toBeOnTheScreen();
    await press('Change password');
    expect(shownRoute()).toBe(LDNavigableRoute.ErrorDialog);
  });

  test.each([
    ['its change', { data: { changePassword: true } }, 'Password changed'],
    ['a refusal', refusal('INVALID_CURRENT_PASSWORD'), 'This isn’t your current password'],
  ])('who leaves before the answer hears of %s', async (_, reply, text) => {
    const answer = server.hold('ChangePassword');
    await fill('secret', 'longer');
    await press('Change password');
    act(() => navigationRef.goBack());
    await wait();
    await act(async () => answer(reply));
    expect(shownRoute()).toBe('Home');
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  test('can be reset by who forgot it', async () => {
    fireEvent.press(screen.getByRole('link', { name: 'Forgot your password?' }));
    await wait();
    expect(screen.getByText(/password-reset.*sam@lindora.test/)).toBeOnTheScreen();
  });
});
