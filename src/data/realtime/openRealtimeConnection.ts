import type { ApolloClient } from '@apollo/client';
import { getGraphQLUrl } from '@/config/environment';
import { GET_ABLY_CONFIG, type GetAblyConfigQuery } from '@/graphql/generated/realtime';
import {
  createRealtimeClient,
  type RealtimeAuthCallback,
  type RealtimeClient,
} from '@/platform/network/realtime';
import { loadEnvironment } from '@/state/environment';
import { safeJSONParse } from '@/state/storage/safeJSONParse';
import { LdAnalyticsDebug } from '../errors/LdAnalyticsDebug';
import { keepHeartbeat } from './keepHeartbeat';
import { realtimeStream } from './realtimeStream';

/** What the user may do on which channel. */
type Capability = Record<string, string | readonly string[]>;

type TokenRequest = { [Field in keyof SignedRequest]: NonNullable<SignedRequest[Field]> };
type SignedRequest = Omit<NonNullable<GetAblyConfigQuery['channel']>, '__typename'>;

const isComplete = (request: SignedRequest): request is TokenRequest =>
  Object.values(request).every((value) => value !== null);

/** A token request that the backend has signed for the caller. It is good for one use. */
async function requestToken(client: ApolloClient): Promise<TokenRequest> {
  const { data } = await client.query({ query: GET_ABLY_CONFIG, fetchPolicy: 'no-cache' });
  const { __typename, ...request } = data?.channel ?? {};
  if (!('mac' in request) || !isComplete(request)) throw new Error('No realtime token was issued.');
  return request;
}

/** Milliseconds before the messaging client's code is asked for again, if it couldn't be loaded. */
const RETRY_AFTER = 5000;

/** Pours the messages of the signed-in user's channels into the stream until it is closed. */
export function openRealtimeConnection(client: ApolloClient, onChange: (isConnected: boolean) => void) {
  const start = Date.now();
  let realtime: RealtimeClient | undefined;
  let capability: Capability | undefined;
  let isSubscribed = false;
  let isClosed = false;
  let stopHeartbeat = () => {};
  let retry: ReturnType<typeof setTimeout> | undefined;

  const authorise: RealtimeAuthCallback = async (_, answer) => {
    try {
      const request = await requestToken(client);
      capability = safeJSONParse<Capability>(request.capability) ?? capability;
      answer(null, request);
    } catch (error) {
      // Told of the failure, the service's client tries again by itself.
      answer(String(error), null);
    }
  };

  /** Channels are subscribed to once: after an interruption the service's client attaches them again. */
  function subscribe({ channels }: RealtimeClient) {
    if (isSubscribed || !capability) return;
    isSubscribed = true;
    let isReplayed = false;
    for (const [name, operations] of Object.entries(capability)) {
      const channel = channels.get(name);
      channel.subscribe(realtimeStream.publish).catch(LdAnalyticsDebug.logError);
      if (isReplayed || ![operations].flat().includes('history')) continue;
      isReplayed = true;
      channel
        .history({ start })
        .then(({ items }) => items.forEach(realtimeStream.publish))
        .catch(LdAnalyticsDebug.logError);
    }
  }

  async function connect() {
    realtime = await createRealtimeClient(getGraphQLUrl(loadEnvironment()), authorise);
    if (isClosed) return realtime.close();
    stopHeartbeat = keepHeartbeat(realtime);
    const { connection } = realtime;
    connection.on('connected', () => {
      onChange(true);
      if (realtime) subscribe(realtime);
    });
    connection.on(['disconnected', 'suspended', 'failed'], () => onChange(false));
  }

  function open() {
    connect().catch((error) => {
      LdAnalyticsDebug.logError(error, 'Realtime connection');
      if (!isClosed) retry = setTimeout(open, RETRY_AFTER);
    });
  }
  open();

  return () => {
    isClosed = true;
    clearTimeout(retry);
    stopHeartbeat();
    realtime?.connection.off();
    realtime?.close();
    onChange(false);
  };
}
