import { once } from 'node:events';
import { type ErrorInfo, type InboundMessage, Realtime as RealtimeClient } from 'ably';
import { WebSocket } from 'ws';
import { GET_ABLY_CONFIG } from '@/graphql/generated/realtime';
import { LogoutDocument } from '@/graphql/generated/session';
import { Clock } from '../clock';
import { listen } from '../testing/listen';
import { TestBackend } from '../testing/testBackend';
import { RealtimeTokens, type TokenRequest } from './realtimeTokens';

/** The service's own client, set up as in the app. */
function connect(port: number, requestToken: () => Promise<TokenRequest>) {
  return new RealtimeClient({
    authCallback: (_params, callback) => {
      requestToken().then(
        (request) => callback(null, request),
        (error) => callback(error, null),
      );
    },
    endpoint: 'localhost',
    port,
    tls: false,
    useBinaryProtocol: false,
    transports: ['web_socket'],
    disableConnectivityCheck: true,
    logLevel: 0,
  });
}

describe('with the service’s own client', () => {
  const backend = new TestBackend();
  let server: Awaited<ReturnType<typeof listen>>;
  const clients: RealtimeClient[] = [];

  const open = (account: string) => {
    const client = connect(server.port, async () => {
      const { data, errors } = await backend.ask(GET_ABLY_CONFIG, undefined, { as: account });
      if (!data?.channel) throw new Error(errors?.[0]?.message);
      return data.channel as TokenRequest;
    });
    clients.push(client);
    return client;
  };

  beforeAll(async () => {
    server = await listen(backend);
  });
  afterAll(async () => {
    for (const client of clients) client.close();
    await Promise.all(clients.map((client) => client.connection.whenState('closed')));
    await server.close();
  });

  it('delivers to the user’s own channel, also after the connection was cut, until the session ends', async () => {
    const client = open('buyer');
    const received: InboundMessage[] = [];
    await client.channels.get('user:101').subscribe((message) => received.push(message));
    const arrived = async (count: number) => {
      for (let turn = 0; turn < 100 && received.length < count; turn += 1) {
        await new Promise((resolve) => setTimeout(resolve, 20));
      }
      return received.map(({ name, data }) => [name, data]);
    };

    backend.world.publish(105, 'new_chat_message', { message_thread_id: 'not for buyer' });
    backend.world.publish(101, 'new_chat_message', { message_thread_id: '42' });
    expect(await arrived(1)).toEqual([['new_chat_message', '{"message_thread_id":"42"}']]);

    backend.realtime.cut();
    await new Promise<void>((resolve) => client.connection.once('connected', () => resolve()));
    await client.channels.get('user:101').attach();
    backend.world.publish(101, 'alert_count_change', {});
    expect(await arrived(2)).toHaveLength(2);

    const ended = new Promise<void>((resolve) => client.connection.once('disconnected', () => resolve()));
    await backend.ask(LogoutDocument, undefined, { as: 'buyer' });
    await ended;
    backend.world.publish(101, 'alert_count_change', {});
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(received).toHaveLength(2);
  });

  it('lets nobody crowd the others out: their oldest connection makes room for the next', async () => {
    const { tokens } = backend.realtime;
    const { token } = tokens.redeem(tokens.createRequest(103, 'session')) ?? {};
    const sockets: WebSocket[] = [];
    for (let count = 0; count < 50; count += 1) {
      const socket = new WebSocket(`ws://127.0.0.1:${server.port}/?access_token=${token}`);
      await once(socket, 'message');
      sockets.push(socket);
    }
    expect(sockets.every(({ readyState }) => readyState === WebSocket.OPEN)).toBe(true);
    const [oldest, ...others] = sockets;
    const gone = oldest && once(oldest, 'close');
    sockets.push(new WebSocket(`ws://127.0.0.1:${server.port}/?access_token=${token}`));
    await gone;
    expect(others.every(({ readyState }) => readyState === WebSocket.OPEN)).toBe(true);
    for (const socket of sockets) socket.terminate();
  });

  it('lets nobody listen to another, write, or read what was', async () => {
    const client = open('buyer2');
    await client.connection.whenState('connected');
    const refused = { code: 40160 } satisfies Partial<ErrorInfo>;
    await expect(client.channels.get('user:101').attach()).rejects.toMatchObject(refused);
    const own = client.channels.get('user:102');
    await own.attach();
    await expect(own.publish('new_chat_message', '{}')).rejects.toMatchObject(refused);
    await expect(own.history()).rejects.toMatchObject(refused);
  });
});

it('changes a token request into a token once, and only as it was signed', () => {
  const clock = new Clock();
  const tokens = new RealtimeTokens(clock);
  const request = tokens.createRequest(101, 'session');
  expect(JSON.parse(request.capability)).toEqual({ 'user:101': ['subscribe'] });
  for (const change of [{ capability: '{"*":["*"]}' }, { clientId: '105' }, { ttl: 1e12 }, { mac: '' }]) {
    expect(tokens.redeem({ ...request, ...change })).toBeUndefined();
  }
  const { token = '' } = tokens.redeem(request) ?? {};
  expect(tokens.find(token)).toMatchObject({ clientId: '101' });
  expect(tokens.redeem(request)).toBeUndefined();

  const late = tokens.createRequest(101, 'session');
  clock.advance({ hours: 2 });
  expect(tokens.redeem(late)).toBeUndefined();
  expect(tokens.find(token)).toBeUndefined();
});
