import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { ADD_PAYMENT_METHOD_MUTATION } from '@/graphql/generated/payments';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { FlowRoute, LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LDPaymentsNavigator } from '../LDPaymentsNavigator';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const onGoBack = jest.fn();
const user = userEvent.setup();

const code = { otp: '123456', mfaReferenceId: 'texted' };

/** Asks again with a code, as the real screen does once one was typed. */
function Challenge() {
  const { mfaRequiredTask, onCompleted } = useRouteParams<AccountChallenge>();
  const close = useCloseScreen({ wholeFlow: true });
  const enterCode = async () => {
    await mfaRequiredTask?.(code);
    close();
    onCompleted?.();
  };
  return <Text onPress={() => enterCode().catch(() => undefined)}>Enter code</Text>;
}

beforeEach(async () => {
  jest.clearAllMocks();
  await openScreen(LDPaymentsNavigator, {
    route: FlowRoute.Payments,
    params: { screen: LDNavigableRoute.AddPaymentMethod, params: { onGoBack } },
    user: {},
    screens: { [LDNavigableRoute.OTPChallenge]: Challenge },
  });
  await routerIsFree();
});

const field = (name: string) => screen.getByLabelText(name);
const save = () => user.press(screen.getByRole('button', { name: 'Save' }));

async function typeCard(number: string) {
  await user.type(field('Name on card'), 'Maya Torres');
  await user.type(field('Card number'), number);
  await user.type(field('Valid through'), '1249');
  await user.type(field('CVC'), '123');
  await user.type(field('Billing ZIP code'), '62704');
}

test('says what is missing or wrong, and keeps what was typed', async () => {
  await save();
  expect(await screen.findAllByText(/Please fill this in/)).toHaveLength(5);

  await typeCard('4242424242424241');
  await save();
  expect(await screen.findByText(/card number is incorrect/)).toBeOnTheScreen();
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(field('Card number')).toHaveProp('value', '4242 4242 4242 4241');
  expect(server.requests.filter(({ operationName }) => operationName === 'AddPaymentMethod')).toEqual([]);
});

test('stores a card once when the answer got lost, and another one as another', async () => {
  // Without an answer of the server there is no connection.
  await typeCard('4242424242424242');
  await save();
  await save();
  server.answer(ADD_PAYMENT_METHOD_MUTATION, () => refusal('CARD_DECLINED'));
  await save();
  await save();
  const [first, ...others] = server.sent('AddPaymentMethod').map(({ variables }) => variables.token);
  expect(others.map((token) => token === first)).toEqual([true, true, false]);
});

test('sends a token and nothing of the card, again with the code that the server wants', async () => {
  server.answer(ADD_PAYMENT_METHOD_MUTATION, ({ multifactorHeaderInfo }) =>
    multifactorHeaderInfo
      ? { addPaymentMethod: { uuid: 'new', type: 'card' } }
      : refusal('OTP_CHALLENGE', 'Verify your account'),
  );
  await typeCard('4242424242424242');
  await save();
  await user.press(await screen.findByText('Enter code'));
  await waitFor(() => expect(onGoBack).toHaveBeenCalledWith(expect.objectContaining({ uuid: 'new' })));
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();

  const sent = server.sent('AddPaymentMethod').map(({ variables }) => variables);
  const token = expect.stringMatching(/^tok_card_visa_4242_/);
  expect(sent).toEqual([{ token }, { token, multifactorHeaderInfo: code }]);
  expect(sent[0]?.token).toBe(sent[1]?.token);
  expect(JSON.stringify(server.requests)).not.toMatch(/Maya|42424242|1249|"123"/);
  await act(async () => {});
});

test('stores a card once when the answer to its code got lost, and somebody goes back to save it again', async () => {
  server.answer(ADD_PAYMENT_METHOD_MUTATION, ({ multifactorHeaderInfo }) => {
    if (multifactorHeaderInfo) throw new TypeError('Network request failed');
    return refusal('OTP_CHALLENGE', 'Verify your account');
  });
  await typeCard('4242424242424242');
  await save();
  await user.press(await screen.findByText('Enter code'));
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  await save();
  const [first, ...others] = server.sent('AddPaymentMethod').map(({ variables }) => variables.token);
  expect(others).toEqual([first, first]);
});
