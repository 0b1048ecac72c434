import { gql } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { apolloCache } from '@/data/cache/apolloCache';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { ApolloProvider } from './ApolloProvider';

const query = gql`query Greeting { greeting }`;

function Greeting() {
  const { data } = useQuery<{ greeting: string }>(query);
  return <Text>{data?.greeting ?? 'Loading'}</Text>;
}

const start = () =>
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <ApolloProvider>
          <Greeting />
        </ApolloProvider>
      </IntlProvider>
    </Provider>,
  );

const server = installFakeServer();

beforeEach(() => {
  store.dispatch(login({ jwtToken: 'jwt', refreshToken: 'refresh', djangoToken: 'django' }));
});

test('forgets at log-out what it knew, and asks again for the screen that stays', async () => {
  server.handlers.Greeting = ({ headers }) => ({
    data: { greeting: headers.authorization ? 'Hello Ann' : 'Hello stranger' },
  });
  start();
  await screen.findByText('Hello Ann');
  act(() => void store.dispatch(logout()));
  await screen.findByText('Hello stranger');
  expect(JSON.stringify(apolloCache.extract())).not.toContain('Ann');
});

test('asks again also where the answer was still on its way', async () => {
  let answer = () => {};
  server.handlers.Greeting = async ({ headers }) => {
    if (!headers.authorization) return { data: { greeting: 'Hello stranger' } };
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return { data: { greeting: 'Hello Ann' } };
  };
  await apolloCache.reset();
  start();
  await act(async () => {});
  act(() => void store.dispatch(logout()));
  answer();
  await screen.findByText('Hello stranger');
});

test('gives way to a notice when the server blocks the app', async () => {
  server.handlers.Greeting = () =>
    refusal(1020, 'Blocked', { originalError: { error: { title: 'Not in your country yet' } } });
  await apolloCache.reset();
  start();
  await screen.findByRole('heading', { name: 'Not in your country yet' });
  expect(screen.queryByText('Loading')).toBeNull();
});
