import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { ACTION, NOT_PERMITTED, type ProtocolError, type ProtocolMessage, SUBSCRIBE_FLAG } from './protocol';
import type { RealtimeToken } from './realtimeTokens';

/** The client gives a connection up after this time without a word. */
const MOST_SILENCE = 15_000;
const HEARTBEAT = 10_000;

/** One open app: attaches to its user's own channel and hears what is published there. */
export class Connection {
  private readonly id = randomUUID();
  private attached = false;
  private readonly heartbeat = setInterval(() => this.send({ action: ACTION.heartbeat }), HEARTBEAT);

  constructor(
    private readonly socket: WebSocket,
    readonly token: RealtimeToken,
    onClosed: () => void,
  ) {
    this.heartbeat.unref();
    socket.on('message', (raw) => this.receive(String(raw)));
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      clearInterval(this.heartbeat);
      onClosed();
    });
    this.greet();
  }

  deliver(message: ProtocolMessage) {
    if (this.attached) this.send({ ...message, action: ACTION.message, channel: this.token.channel });
  }

  /** Ends the connection and says why, so that the client knows whether to come back with the same token. */
  end(error: ProtocolError) {
    this.send({ action: ACTION.disconnected, error });
    this.socket.close();
  }

  /** Drops the connection without a word, as a lost network does. */
  drop() {
    this.socket.terminate();
  }

  private greet() {
    this.send({
      action: ACTION.connected,
      connectionId: this.id,
      connectionDetails: {
        clientId: this.token.clientId,
        connectionKey: `${this.id}!key`,
        maxMessageSize: 65_536,
        connectionStateTtl: 120_000,
        maxIdleInterval: MOST_SILENCE,
      },
    });
  }

  private receive(raw: string) {
    const message = readMessage(raw);
    const { action, channel } = message ?? {};
    switch (action) {
      case ACTION.heartbeat:
        return this.send({ action: ACTION.heartbeat, id: message?.id });
      case ACTION.attach:
        return this.attach(channel);
      case ACTION.detach:
        if (channel === this.token.channel) this.attached = false;
        return this.send({ action: ACTION.detached, channel });
      case ACTION.auth:
        return this.greet();
      case ACTION.message:
        return this.send({
          action: ACTION.nack,
          msgSerial: message?.msgSerial,
          count: 1,
          error: NOT_PERMITTED,
        });
      case ACTION.close:
        this.send({ action: ACTION.closed });
        return this.socket.close();
      case undefined:
        return this.socket.terminate();
    }
  }

  private attach(channel?: string) {
    if (channel !== this.token.channel) {
      return this.send({ action: ACTION.error, channel, error: NOT_PERMITTED });
    }
    this.attached = true;
    this.send({ action: ACTION.attached, channel, flags: SUBSCRIBE_FLAG });
  }

  private send(message: ProtocolMessage) {
    if (this.socket.readyState === this.socket.OPEN) this.socket.send(JSON.stringify(message));
  }
}

function readMessage(raw: string): ProtocolMessage | undefined {
  try {
    const message: unknown = JSON.parse(raw);
    return message && typeof message === 'object' && 'action' in message
      ? (message as ProtocolMessage)
      : undefined;
  } catch {
    return undefined;
  }
}
