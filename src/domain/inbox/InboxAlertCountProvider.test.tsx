import { ApolloProvider } from '@apollo/client/react';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { experimentClient } from '@/config/experiments/experimentClient';
import { createClient } from '@/data/createClient';
import { realtimeStream } from '@/data/realtime/realtimeStream';
import { RealtimeConnectionContext } from '@/data/realtime/useRealtimeConnection';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { InboxAlertCountProvider, useInboxAlertCount } from './InboxAlertCountProvider';

const checkGate = jest.spyOn(experimentClient, 'checkGate');
const server = installFakeServer();
let total = 3;
const answer = () => ({
  data: { unreadNotificationCount: { __typename: 'UnreadNotificationCount', total, notifications: 1 } },
});

const Badge = () => <Text>{`Unread: ${useInboxAlertCount().unreadAlertCount?.total}`}</Text>;

const client = createClient({ openScreen: jest.fn(), onForbidden: jest.fn() });

const App = ({ connected = false }) => (
  <Provider store={store}>
    <ApolloProvider client={client}>
      <RealtimeConnectionContext value={connected}>
        <InboxAlertCountProvider>
          <Badge />
        </InboxAlertCountProvider>
      </RealtimeConnectionContext>
    </ApolloProvider>
  </Provider>
);

const signIn = () => store.dispatch(login({ jwtToken: 'j', refreshToken: 'r', djangoToken: 'd' }));

const hear = (name: string, data?: object) =>
  act(async () => realtimeStream.publish({ name, data: data && JSON.stringify(data) }));

const shows = (count: number | undefined) => waitFor(() => screen.getByText(`Unread: ${count}`));

beforeEach(async () => {
  total = 3;
  checkGate.mockReturnValue(false);
  server.requests.length = 0;
  server.handlers.GetUnreadAlertCount = answer;
  await client.clearStore();
  signIn();
  render(<App />);
  await shows(3);
});
afterEach(() => {
  store.dispatch(logout());
});

test.each(['new_chat_message', 'new_notification', 'alert_count_change'])(
  '%s renews the count',
  async (name) => {
    total = 4;
    await hear('update_chat_message_read');
    expect(server.requests).toHaveLength(1);
    await hear(name);
    await shows(4);
  },
);

test('a change during a request is not lost', async () => {
  let release: (answer: object) => void = () => {};
  server.handlers.GetUnreadAlertCount = () => new Promise<object>((resolve) => (release = resolve));
  await hear('new_chat_message');
  const early = answer();
  total = 5;
  await hear('new_chat_message');
  await hear('new_chat_message');
  server.handlers.GetUnreadAlertCount = answer;
  await act(async () => release(early));
  await shows(5);
  expect(server.requests).toHaveLength(3);
});

test('what was missed without a connection is caught up, and a failure leaves the last count', async () => {
  total = 7;
  screen.rerender(<App connected />);
  await shows(7);
  // This refusal isn't asked again: the failure is there as soon as it is answered.
  server.handlers.GetUnreadAlertCount = () => refusal(403);
  await hear('new_notification');
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(server.requests).toHaveLength(3);
  expect(screen.getByText('Unread: 7')).toBeOnTheScreen();
});

test('a count that comes with the message is shown without a request, if the service is trusted', async () => {
  const badgeCount = { total: 9, count_by_filter: { notifications: 2, total: 1 } };
  await hear('new_chat_message', { badgeCount });
  await shows(3);
  expect(server.requests).toHaveLength(2);
  checkGate.mockReturnValue(true);
  await hear('new_chat_message', { badgeCount });
  await shows(9);
  expect(server.requests).toHaveLength(2);
});

test('nothing of it is left for the next person', async () => {
  await act(async () => store.dispatch(logout()));
  await shows(undefined);
  await hear('new_chat_message');
  expect(server.requests).toHaveLength(1);
});
