import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Clock } from '../clock';
import { readJson } from '../http/readJson';
import { json } from '../http/respond';
import type { Route } from '../module';
import { Connection } from './connection';
import { ACTION, NOT_PERMITTED, TOKEN_EXPIRED, TOKEN_UNKNOWN } from './protocol';
import { channelOf, RealtimeTokens } from './realtimeTokens';

/** For each person: more than they have phones and windows, and too few to crowd the others out. */
const MOST_CONNECTIONS = 50;

/**
 * Stands in for the realtime service, and speaks enough of its protocol for the unchanged client library. Every
 * user has one channel, which only the user's own apps may listen to and only the backend may write to.
 */
export class Realtime {
  readonly tokens: RealtimeTokens;
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: 65_536 });
  private readonly connections = new Set<Connection>();
  private published = 0;
  private cutUntil = 0;

  constructor(private readonly clock: Clock) {
    this.tokens = new RealtimeTokens(clock);
  }

  /** The service's plain requests. Nobody may read a channel's history. */
  readonly routes: readonly Route[] = [
    {
      method: 'POST',
      path: '/keys/:key/requestToken',
      handle: async (request) => {
        const redeemed = this.tokens.redeem(await readJson(request));
        if (!redeemed) return json({ error: TOKEN_UNKNOWN }, 401);
        const { token, clientId, capability, issued, expires } = redeemed;
        return json({ token, keyName: this.tokens.keyName, clientId, capability, issued, expires }, 201);
      },
    },
    {
      method: 'GET',
      path: '/channels/:channel/messages',
      handle: () => json({ error: NOT_PERMITTED }, 401),
    },
  ];

  publish(userId: number, name: string, data: unknown) {
    this.published += 1;
    const channel = channelOf(userId);
    const message = {
      action: ACTION.message,
      id: `backend-${this.published}`,
      channelSerial: String(this.published),
      timestamp: this.clock.now(),
      messages: [{ name, data: JSON.stringify(data) }],
    };
    for (const connection of this.connections) {
      if (connection.token.channel === channel) connection.deliver(message);
    }
  }

  /** Takes a connection that asks to become a web socket. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    if (Date.now() < this.cutUntil) {
      socket.destroy();
      return;
    }
    this.sockets.handleUpgrade(request, socket, head, (webSocket) => {
      const [, query] = (request.url ?? '').split('?');
      this.welcome(webSocket, new URLSearchParams(query).get('access_token'));
    });
  }

  endSession(sessionId: string) {
    this.tokens.endSession(sessionId);
    for (const connection of this.connections) {
      if (connection.token.sessionId === sessionId) connection.end(TOKEN_EXPIRED);
    }
  }

  /** Cuts all connections, as a lost network does: the apps reconnect by themselves once it is back. */
  cut(milliseconds = 0): number {
    const { size } = this.connections;
    this.cutUntil = Date.now() + milliseconds;
    for (const connection of this.connections) connection.drop();
    return size;
  }

  private welcome(socket: WebSocket, accessToken: string | null) {
    const token = accessToken ? this.tokens.find(accessToken) : undefined;
    if (!token) {
      socket.send(JSON.stringify({ action: ACTION.error, error: TOKEN_EXPIRED }));
      socket.close();
      return;
    }
    const own = [...this.connections].filter(({ token: { channel } }) => channel === token.channel);
    for (const oldest of own.slice(0, 1 - MOST_CONNECTIONS)) {
      this.connections.delete(oldest);
      oldest.drop();
    }
    const connection: Connection = new Connection(socket, token, () => this.connections.delete(connection));
    this.connections.add(connection);
  }
}
