import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { VerifyCurrentEmailAuthenticatedDocument } from '@/graphql/generated/challenges';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ConfirmCurrentEmailRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ConfirmCurrentEmailNavigator } from './ConfirmCurrentEmailNavigator';
import type { ConfirmCurrentEmailParams } from './useConfirmationEmail';

const { ConfirmCurrentEmailStack, ConfirmCurrentEmailLanding } = ConfirmCurrentEmailRoute;
const onEmailSent = jest.fn();
const onFlowAborted = jest.fn();
const outcomes = () => [onEmailSent.mock.calls.length, onFlowAborted.mock.calls.length];

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

/** As the router does: by the name of the flow's first screen. */
async function open(props: ConfirmCurrentEmailParams, account?: { email: string }) {
  await openScreen(ConfirmCurrentEmailNavigator, {
    route: ConfirmCurrentEmailStack,
    params: {
      screen: ConfirmCurrentEmailLanding,
      params: { props: { onEmailSent, onFlowAborted, ...props } },
    },
    user: account && { account },
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('sends the link to the signed-in user, again on demand, and reports it once', async () => {
  server.answer(VerifyCurrentEmailAuthenticatedDocument, { verifyCurrentEmailAuthenticated: true });
  await open({ challengeId: 'challenge' }, { email: 'ann@lindora.test' });
  await press('Send me an email');
  expect(screen.getByText(/^We sent an email to ann@lindora.test/)).toBeOnTheScreen();
  await press('Resend');
  const sent = server.sent('VerifyCurrentEmailAuthenticated').map(({ variables }) => variables.challengeId);
  expect(sent).toEqual(['challenge', 'challenge']);
  await press('Close');
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
  expect(outcomes()).toEqual([1, 0]);
});

test('left before anything was sent, it has been given up, once', async () => {
  const confirmCurrentEmail = jest.fn(async () => {
    throw new Error('Too many');
  });
  await open({ confirmCurrentEmail });
  expect(screen.getByText(/send an email to your email/)).toBeOnTheScreen();
  await press('Send me an email');
  expect(screen.getByText(/^\/error-dialog/)).toBeOnTheScreen();
  await act(async () => LDNavigation.goBack());
  await wait();
  await press('Close');
  expect(outcomes()).toEqual([0, 1]);
});
