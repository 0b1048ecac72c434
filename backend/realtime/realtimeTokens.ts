import { createHmac, randomBytes } from 'node:crypto';
import type { Clock } from '../clock';
import { isSameSecret } from '../session/signature';

/** What the app hands to the realtime client, which sends it on to the realtime service. */
export interface TokenRequest {
  keyName: string;
  ttl: number;
  timestamp: number;
  capability: string;
  clientId: string;
  nonce: string;
  mac: string;
}

/** A token request as it comes back from outside. */
type Unchecked = { [Field in keyof TokenRequest]?: unknown };

export interface RealtimeToken {
  token: string;
  channel: string;
  clientId: string;
  sessionId: string;
  capability: string;
  issued: number;
  expires: number;
}

const TOKEN_LIFETIME = 3_600_000;
const REQUEST_LIFETIME = 5 * 60_000;

export const channelOf = (userId: number) => `user:${userId}`;

/** Signs the app's token requests and changes each into a token, once. */
export class RealtimeTokens {
  readonly keyName = `lindora.${randomBytes(6).toString('hex')}`;
  private readonly secret = randomBytes(32);
  private readonly open = new Map<string, { userId: number; sessionId: string; ends: number }>();
  private readonly tokens = new Map<string, RealtimeToken>();

  constructor(private readonly clock: Clock) {}

  createRequest(userId: number, sessionId: string): TokenRequest {
    const now = this.clock.now();
    this.forgetExpired(now);
    const nonce = randomBytes(16).toString('hex');
    this.open.set(nonce, { userId, sessionId, ends: now + REQUEST_LIFETIME });
    const request = {
      keyName: this.keyName,
      ttl: TOKEN_LIFETIME,
      timestamp: now,
      capability: JSON.stringify({ [channelOf(userId)]: ['subscribe'] }),
      clientId: String(userId),
      nonce,
    };
    return { ...request, mac: this.sign(request) };
  }

  /** Changes a request into a token; nothing for one that was altered, used before or has waited too long. */
  redeem(request: Unchecked): RealtimeToken | undefined {
    if (!isSameSecret(this.sign(request), String(request.mac))) return undefined;
    const issued = this.clock.now();
    const nonce = String(request.nonce);
    const opened = this.open.get(nonce);
    this.open.delete(nonce);
    if (!opened || opened.ends <= issued) return undefined;
    const token: RealtimeToken = {
      token: randomBytes(24).toString('base64url'),
      channel: channelOf(opened.userId),
      clientId: String(request.clientId),
      sessionId: opened.sessionId,
      capability: String(request.capability),
      issued,
      expires: issued + TOKEN_LIFETIME,
    };
    this.tokens.set(token.token, token);
    return token;
  }

  find(token: string): RealtimeToken | undefined {
    const found = this.tokens.get(token);
    return found && found.expires > this.clock.now() ? found : undefined;
  }

  endSession(sessionId: string) {
    for (const [nonce, opened] of this.open) if (opened.sessionId === sessionId) this.open.delete(nonce);
    for (const [key, token] of this.tokens) if (token.sessionId === sessionId) this.tokens.delete(key);
  }

  private forgetExpired(now: number) {
    for (const [nonce, opened] of this.open) if (opened.ends <= now) this.open.delete(nonce);
    for (const [key, token] of this.tokens) if (token.expires <= now) this.tokens.delete(key);
  }

  /** Signature by the service's own rule: every value on a line of its own, in this order. */
  private sign({ keyName, ttl, capability, clientId, timestamp, nonce }: Unchecked) {
    const text = [keyName, ttl, capability, clientId, timestamp, nonce, ''].join('\n');
    return createHmac('sha256', this.secret).update(text).digest('base64');
  }
}
