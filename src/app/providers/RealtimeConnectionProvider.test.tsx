import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { type RealtimeMessage, realtimeStream } from '@/data/realtime/realtimeStream';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import type { RealtimeAuthCallback } from '@/platform/network/realtime';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { ApolloProvider } from './ApolloProvider';
import { RealtimeConnectionProvider } from './RealtimeConnectionProvider';

/** The service's client as far as the app uses it. Channels deliver what tests put into them. */
class FakeService {
  readonly subscribers = new Map<string, ((message: object) => void)[]>();
  readonly replayed: string[] = [];
  readonly listeners = new Map<string, () => void>();
  isClosed = false;

  connection = {
    state: 'connected',
    on: (states: string | string[], listener: () => void) => {
      for (const state of [states].flat()) this.listeners.set(state, listener);
    },
    off: () => this.listeners.clear(),
    ping: async () => 1,
  };

  channels = {
    get: (name: string) => ({
      subscribe: async (listener: (message: object) => void) => {
        this.subscribers.set(name, [...(this.subscribers.get(name) ?? []), listener]);
      },
      history: async () => {
        this.replayed.push(name);
        return { items: [] };
      },
    }),
  };

  close = () => {
    this.isClosed = true;
  };

  constructor(readonly authorise: RealtimeAuthCallback) {}

  /** Asks the app for a token, as the service's client does before it connects. */
  async connect() {
    const token = await new Promise((resolve) => {
      this.authorise({}, (error, request) => resolve(error ?? request));
    });
    this.report('connected');
    return token;
  }

  report(state: string) {
    this.listeners.get(state)?.();
  }

  deliver(channel: string, message: object) {
    for (const subscriber of this.subscribers.get(channel) ?? []) subscriber(message);
  }
}

const services: FakeService[] = [];

let isCodeMissing = false;

const mockCreateClient = async (authorise: RealtimeAuthCallback) => {
  if (isCodeMissing) throw new Error('The code could not be loaded');
  const service = new FakeService(authorise);
  services.push(service);
  return service;
};

jest.mock('@/platform/network/realtime', () => ({
  createRealtimeClient: (_: string, authorise: RealtimeAuthCallback) => mockCreateClient(authorise),
}));

const session = (name: string) => ({ jwtToken: name, refreshToken: name, djangoToken: name });

const server = installFakeServer();

const signedRequest = (capability: object) => ({
  keyName: 'key',
  ttl: 1000,
  timestamp: 1,
  capability: JSON.stringify(capability),
  clientId: '1',
  nonce: 'nonce',
  mac: 'signature',
});

const received: RealtimeMessage[] = [];

function Status() {
  const { connected } = useRealtimeConnection();
  return <Text>{connected ? 'Connected' : 'Offline'}</Text>;
}

const start = () =>
  render(
    <Provider store={store}>
      <ApolloProvider>
        <RealtimeConnectionProvider>
          <Status />
        </RealtimeConnectionProvider>
      </ApolloProvider>
    </Provider>,
  );

const signIn = async (name: string) => {
  await act(async () => void store.dispatch(login(session(name))));
  const service = services.at(-1);
  if (!service) throw new Error('Nothing connects');
  return service;
};

let subscription: { unsubscribe: () => void };

beforeEach(() => {
  received.length = 0;
  subscription = realtimeStream.subscribe((message) => received.push(message));
});

afterEach(async () => {
  subscription.unsubscribe();
  await act(async () => void store.dispatch(logout()));
});

test("brings the user's messages, also after an interruption, each once", async () => {
  const capability = { 'user:1': ['subscribe', 'history'], town: 'subscribe', other: ['history'] };
  server.handlers.GetAblyConfig = () => ({ data: { channel: signedRequest(capability) } });
  start();
  const service = await signIn('ann');
  await act(async () => expect(await service.connect()).toEqual(signedRequest(capability)));
  expect(screen.getByText('Connected')).toBeOnTheScreen();
  act(() => service.report('disconnected'));
  expect(screen.getByText('Offline')).toBeOnTheScreen();
  await act(async () => void (await service.connect()));

  service.deliver('user:1', {
    name: 'new_chat_message',
    id: 'a',
    timestamp: 5,
    data: '{"message_thread_id":42}',
  });
  service.deliver('town', { name: 'broken', id: 'b', timestamp: 6, data: '{' });
  expect(received).toEqual([
    { name: 'new_chat_message', id: 'a', timestamp: 5, data: { message_thread_id: 42 } },
    { name: 'broken', id: 'b', timestamp: 6, data: {} },
  ]);
  expect(service.replayed).toEqual(['user:1']);
});

test('ends with the session, and the next user gets their own', async () => {
  server.handlers.GetAblyConfig = ({ headers }) => ({
    data: { channel: signedRequest({ [String(headers.authorization)]: ['subscribe'] }) },
  });
  start();
  const first = await signIn('ann');
  await act(async () => void (await first.connect()));
  await act(async () => void store.dispatch(logout()));
  expect(first.isClosed).toBe(true);
  expect(screen.getByText('Offline')).toBeOnTheScreen();

  const second = await signIn('ben');
  await act(async () => void (await second.connect()));
  expect([...second.subscribers.keys()]).toEqual(['Bearer ben']);
});

test('asks again for code that could not be loaded, but not for somebody who has left', async () => {
  jest.useFakeTimers();
  isCodeMissing = true;
  const known = services.length;
  start();
  await act(async () => void store.dispatch(login(session('ann'))));
  isCodeMissing = false;
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(services).toHaveLength(known + 1);
  act(() => void store.dispatch(logout()));

  act(() => {
    store.dispatch(login(session('ben')));
  });
  act(() => void store.dispatch(logout()));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(services.at(-1)?.isClosed).toBe(true);
  jest.useRealTimers();
});

test('tells the service when no token was issued, so that it asks again', async () => {
  server.handlers.GetAblyConfig = () => refusal('INTERNAL_SERVER_ERROR', 'Not now');
  start();
  const service = await signIn('ann');
  await act(async () => expect(await service.connect()).toContain('Not now'));
});

test('what the app tells itself arrives also while nobody is signed in', () => {
  start();
  const { result } = renderHook(useRealtimeConnection);
  result.current.sendLocalRealtime('alert_count_change');
  expect(received).toEqual([{ name: 'alert_count_change', id: '', timestamp: 0, data: {} }]);
});
