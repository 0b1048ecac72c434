import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { apolloCache } from '@/data/cache/apolloCache';
import { createClient } from '@/data/createClient';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { withAuth } from '@/frame/withAuth';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { createAddressBook } from '@/navigation/links/AddressBook';
import { navigationRef } from '@/navigation/navigationRef';
import { generateAuthPathHandler, generatePathHandler } from '@/navigation/pathHandler';
import { readRouteParams } from '@/navigation/readRouteParams';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { logout, selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { AuthStackNavigator } from './AuthStackNavigator';

const Root = createStackNavigator();
const Home = () => <Text>Home</Text>;
const SecondStep = () => <Text>Enter the code</Text>;
const Offer = () => <Text>Offer for {useRouteParams<{ item: string }>().item}</Text>;
const Chat = withAuth(() => <Text>Chat about {useRouteParams<{ item: string }>().item}</Text>);

const { AuthStack, AuthLanding, AuthEmailLanding, AuthLogin, AuthSignup, InlineChallengeStack } =
  LDNavigableRoute;
interface SecondStepParams {
  otpRequiredAction: (code: string, reference: { mfaReferenceId: string }) => Promise<void>;
  onOTPFlowCompleted: () => void;
  challengeId: string;
}

const session = { __typename: 'LoginSession', id: 1, jwtToken: 'j', refreshToken: 'r', djangoToken: 'd' };
const WRONG = 'Error: The email address or the password is wrong.';

let server: ReturnType<typeof installFakeServer>;

const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(logout());
  server = installFakeServer();
  server.handlers.LoginWithEmail = ({ variables }) =>
    variables.password === 'right' ? { data: { loginWithEmail: session } } : refusal('INVALID_CREDENTIALS');
  LDNavigation.start(createAddressBook('Home', {}));
  for (const route of [AuthLanding, AuthEmailLanding, AuthLogin, AuthSignup, InlineChallengeStack]) {
    LDNavigation.addRoute(route, generatePathHandler(route));
  }
  LDNavigation.addRoute('Offer', generateAuthPathHandler('Offer'));
  render(
    <IntlProvider locale="en">
      <Provider store={store}>
        <ApolloProvider client={createClient({ openScreen: async () => {}, onForbidden: () => {} })}>
          <NavigationContainer ref={navigationRef} navigationInChildEnabled>
            <Root.Navigator>
              <Root.Screen name="Home" component={Home} />
              <Root.Screen name="Offer" component={Offer} />
              <Root.Screen name="Chat" component={Chat} />
              <Root.Screen name={InlineChallengeStack} component={SecondStep} />
              <Root.Screen name={AuthStack} component={AuthStackNavigator} />
            </Root.Navigator>
          </NavigationContainer>
        </ApolloProvider>
      </Provider>
    </IntlProvider>,
  );
});

afterEach(async () => {
  await wait();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function toLogin() {
  await press('Continue with email');
  await press('Log in');
}

async function logIn(password = 'right') {
  type('Email address', 'ann@lindora.test ');
  type('Password', password);
  await press('Agree & Log in');
}

test('a wrong password is told under both fields, and the right one leads on', async () => {
  await act(() => LDNavigation.navigateToRoute('Offer', { item: 'lamp' }));
  await wait();
  await toLogin();
  await logIn('wrong');
  expect(screen.getAllByText(WRONG)).toHaveLength(2);
  expect(screen.getByLabelText('Email address')).toHaveProp('value', 'ann@lindora.test ');
  type('Password', 'right');
  await wait();
  expect(screen.queryByText(WRONG)).toBeNull();
  await press('Agree & Log in');
  expect(screen.getByText('Offer for lamp')).toBeOnTheScreen();
});

test('the purpose survives a step back', async () => {
  act(() => navigationRef.navigate('Chat', { item: 'lamp' }));
  await wait();
  await toLogin();
  await press('Back');
  await press('Log in');
  await logIn();
  expect(screen.getByText('Chat about lamp')).toBeOnTheScreen();
});

test('an action is taken up again once the sign-in has closed', async () => {
  const onSuccessfulAuth = jest.fn(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
  await act(() => LDNavigation.navigateToRoute(AuthLanding, { onSuccessfulAuth }));
  await wait();
  await toLogin();
  await logIn();
  expect(onSuccessfulAuth).toHaveBeenCalledTimes(1);
  expect(onSuccessfulAuth).toHaveReturned();
});

test('a double tap logs in once, and who leaves meanwhile stays signed out', async () => {
  server.handlers.LoginWithEmail = () =>
    new Promise((resolve) => setTimeout(() => resolve({ data: { loginWithEmail: session } }), 9000));
  await act(() => LDNavigation.navigateToRoute(AuthLanding));
  await wait();
  await toLogin();
  type('Email address', 'ann@lindora.test');
  type('Password', 'right');
  const button = screen.getByRole('button', { name: 'Agree & Log in' });
  fireEvent.press(button);
  fireEvent.press(button);
  await wait();
  await wait(5000);
  expect(screen.getByText(/taking longer than usual/)).toBeOnTheScreen();
  expect(server.sent('LoginWithEmail')).toHaveLength(1);
  await press('Cancel');
  await wait(5000);
  expect(selectHasAuthTokens(store.getState())).toBe(false);
  expect(navigationRef.getCurrentRoute()?.name).toBe(AuthLanding);
});

test('a late log-in closes nothing but itself, once people are back from what they opened meanwhile', async () => {
  const answer = server.hold('LoginWithEmail');
  const onSuccessfulAuth = jest.fn();
  await act(() => LDNavigation.navigateToRoute(AuthLanding, { onSuccessfulAuth }));
  await wait();
  await toLogin();
  await logIn();
  act(() => navigationRef.navigate('Offer', { item: 'lamp' }));
  await wait();
  answer({ data: { loginWithEmail: session } });
  await wait();
  expect(selectHasAuthTokens(store.getState())).toBe(true);
  expect(screen.getByText('Offer for lamp')).toBeOnTheScreen();
  expect(onSuccessfulAuth).not.toHaveBeenCalled();
  act(() => navigationRef.goBack());
  await wait();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  expect(onSuccessfulAuth).toHaveBeenCalledTimes(1);
});

test('other failures are told in a dialog, and nothing typed is lost', async () => {
  const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
  server.handlers.LoginWithEmail = () => refusal('ACCOUNT_DELETED');
  await act(() => LDNavigation.navigateToRoute(AuthLanding));
  await wait();
  await toLogin();
  await logIn();
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(WRONG)).toBeNull();
  expect(screen.getByLabelText('Password')).toHaveProp('value', 'right');
});

test('an answer without a session is no log-in', async () => {
  const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
  server.handlers.LoginWithEmail = () => ({ data: { loginWithEmail: { ...session, refreshToken: '' } } });
  await act(() => LDNavigation.navigateToRoute(AuthLanding));
  await wait();
  await toLogin();
  await logIn();
  expect(presentError).toHaveBeenCalled();
  expect(selectHasAuthTokens(store.getState())).toBe(false);
  expect(navigationRef.getCurrentRoute()?.name).toBe(AuthLogin);
});

test('a second step gets what it needs without the password', async () => {
  const options = { __typename: 'MfaOptions', challengeId: null, phoneOption: null, emailOption: null };
  server.handlers.LoginWithEmail = ({ variables }) => ({
    data: { loginWithEmail: variables.mfaCode === '123456' ? session : options },
  });
  await act(() => LDNavigation.navigateToRoute('Offer', { item: 'lamp' }));
  await wait();
  await toLogin();
  await logIn('my-secret');
  expect(screen.getByText('Enter the code')).toBeOnTheScreen();
  const kept = [navigationRef.getRootState(), store.getState(), apolloCache.extract()];
  expect(JSON.stringify(kept)).not.toContain('my-secret');

  const { otpRequiredAction, onOTPFlowCompleted, challengeId } = readRouteParams(
    navigationRef.getCurrentRoute()?.params,
  ) as SecondStepParams;
  await act(() => otpRequiredAction('123456', { mfaReferenceId: 'reference' }));
  expect(server.sent('LoginWithEmail')[1]?.variables).toEqual({
    email: 'ann@lindora.test',
    password: 'my-secret',
    mfaCode: '123456',
    mfaReferenceId: 'reference',
    challengeId,
  });
  act(() => navigationRef.goBack());
  await act(async () => onOTPFlowCompleted());
  await wait();
  expect(screen.getByText('Offer for lamp')).toBeOnTheScreen();
});

test('who leaves the second step while its code is checked stays signed out', async () => {
  const options = { __typename: 'MfaOptions', challengeId: null, phoneOption: null, emailOption: null };
  server.handlers.LoginWithEmail = ({ variables }) => ({
    data: { loginWithEmail: variables.mfaCode ? session : options },
  });
  await act(() => LDNavigation.navigateToRoute(AuthLanding));
  await wait();
  await toLogin();
  await logIn();
  const { otpRequiredAction } = readRouteParams(navigationRef.getCurrentRoute()?.params) as SecondStepParams;
  act(() => navigationRef.goBack());
  await act(() => otpRequiredAction('123456', { mfaReferenceId: 'reference' }));
  expect(selectHasAuthTokens(store.getState())).toBe(false);
});

test('an address that is taken can be corrected, and a new account is signed in', async () => {
  server.handlers.SignUpWithEmail = ({ variables }) =>
    variables.email === 'ann@lindora.test' ? refusal('EMAIL_IN_USE') : { data: { signUpWithEmail: session } };
  await act(() => LDNavigation.navigateToRoute('Offer', { item: 'lamp' }));
  await wait();
  await press('Continue with email');
  await press('Sign up');
  type('Name', ' Ann ');
  type('Email address', 'ann@lindora.test');
  type('Password', 'secret');
  await press('Agree & Sign up');
  expect(screen.getByText('Error: There is already an account with this email address.')).toBeOnTheScreen();
  await press('Already have an account? Log in');
  expect(screen.getByRole('button', { name: 'Agree & Log in' })).toBeOnTheScreen();
  expect(screen.getByLabelText('Email address')).toHaveDisplayValue('ann@lindora.test');
  await act(async () => navigationRef.goBack());
  await wait();
  type('Email address', 'ann.smith@lindora.test');
  await press('Agree & Sign up');
  expect(server.sent('SignUpWithEmail')[1]?.variables.name).toBe('Ann');
  expect(screen.getByText('Offer for lamp')).toBeOnTheScreen();
});
