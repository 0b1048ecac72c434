import { act, fireEvent, screen } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { ACCEPT_TERMS_OF_SERVICE, GET_TERMS_OF_SERVICE } from '@/graphql/generated/terms';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { pressBack } from '@/platform/screen/back.web';
import { AcceptTermsScreen } from './AcceptTermsScreen';

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
const open = () =>
  openScreen(AcceptTermsScreen, {
    route: LDNavigableRoute.AcceptTermsOfService,
    user: { account: { isTermsAccepted: false } },
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
  });

beforeEach(() => {
  jest.useFakeTimers();
  server.answer(ACCEPT_TERMS_OF_SERVICE, { acceptTermsOfService: true });
});
afterEach(() => jest.useRealTimers());

test('shows the terms, can’t be left by the back key, and closes once they are accepted', async () => {
  server.answer(GET_TERMS_OF_SERVICE, {
    termsOfService: { activationDateGlobal: '2026-01-15', terms: '<p>Be kind.</p>' },
  });
  await open();
  await wait();
  expect(screen.getByText('January 15, 2026')).toBeOnTheScreen();
  await press('Terms of Service');
  expect(screen.getByText('Be kind.')).toBeOnTheScreen();

  act(() => {
    pressBack();
  });
  await wait();
  await press('OK');
  expect(screen.getByText('Be kind.')).toBeOnTheScreen();

  const loads = server.sent('GetAuthUser').length;
  await press('Accept');
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  expect(server.sent('GetAuthUser')).toHaveLength(loads + 1);
});

test('terms that failed to load can be loaded again', async () => {
  server.answer(GET_TERMS_OF_SERVICE, () => refusal('INTERNAL'));
  await open();
  await wait();
  server.answer(GET_TERMS_OF_SERVICE, { termsOfService: { terms: '<p>Be kind.</p>' } });
  await press('Try again');
  await press('Terms of Service');
  expect(screen.getByText('Be kind.')).toBeOnTheScreen();
});
