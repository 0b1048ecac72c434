import type { ClientOptions, InboundMessage, Realtime } from 'ably';
import { Config } from '../bundle/buildConfig';

export type RealtimeClient = Pick<Realtime, 'connection' | 'channels' | 'close'>;
export type RealtimeMessage = InboundMessage;
export type RealtimeAuthCallback = NonNullable<ClientOptions['authCallback']>;

/**
 * The local backend answers in the service's place, in JSON over one plain web socket. Without addresses of its own
 * for the connectivity check the client would ask an outside host whenever the backend is down.
 */
const localService = ({ hostname, port }: URL): ClientOptions => ({
  endpoint: hostname,
  port: Number(port),
  tls: false,
  useBinaryProtocol: false,
  transports: ['web_socket'],
  disableConnectivityCheck: true,
  connectivityCheckUrl: `http://${hostname}:${port}/up`,
  wsConnectivityCheckUrl: `ws://${hostname}:${port}/up`,
});

const isLocal = (backend: string) =>
  [Config.LOCAL_BACKEND_URL, Config.LOCAL_STAGING_URL].some((local) => local && backend.startsWith(local));

const serviceOf = (backend: string): ClientOptions =>
  isLocal(backend) ? localService(new URL(backend)) : { endpoint: 'lindora' };

/** In milliseconds. The client's own pause is three times as long, while somebody may wait for an answer. */
const RETRY_AFTER = 5000;

/**
 * Connects to the messaging service that belongs to the backend. Its client is loaded here, as only signed-in people
 * use it.
 */
export const createRealtimeClient = async (
  backend: string,
  authCallback: RealtimeAuthCallback,
): Promise<RealtimeClient> => {
  const { Realtime } = await import('ably');
  // The state of the connection tells of its troubles; the client would also fill the console with them.
  return new Realtime({
    ...serviceOf(backend),
    authCallback,
    logLevel: 0,
    disconnectedRetryTimeout: RETRY_AFTER,
    // The connection isn't closed on unload: a page that the browser brings back would stay without it.
    closeOnUnload: false,
  });
};
