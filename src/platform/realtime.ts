import type { ClientOptions, InboundMessage, Realtime } from 'ably';
import { Config } from './buildConfig';

export type RealtimeClient = Pick<Realtime, 'connection' | 'channels' | 'close'>;
export type RealtimeMessage = InboundMessage;
export type RealtimeAuthCallback = NonNullable<ClientOptions['authCallback']>;

/** The local stand-in speaks JSON over one plain WebSocket. Without the check addresses an outside host is asked. */
const localService = (port: number): ClientOptions => ({
  endpoint: 'localhost',
  port,
  tls: false,
  useBinaryProtocol: false,
  transports: ['web_socket'],
  disableConnectivityCheck: true,
  connectivityCheckUrl: `http://localhost:${port}/up`,
  wsConnectivityCheckUrl: `ws://localhost:${port}/up`,
});

/** Connects to the messaging service. Loaded when first needed, as only signed-in people use it. */
export const createRealtimeClient = async (authCallback: RealtimeAuthCallback): Promise<RealtimeClient> => {
  const { Realtime } = await import('ably');
  const port = Number(Config.REALTIME_PORT);
  return new Realtime({ authCallback, ...(port ? localService(port) : { endpoint: 'lindora' }) });
};
