import { randomBytes, randomUUID } from 'node:crypto';
import type { Clock } from '../clock';
import { readJwt, signJwt } from './jwt';
import { isSignatureOf, sign } from './signature';

/** What the app holds after a sign-in. It renews its session only while it holds all three. */
export interface Tokens {
  jwtToken: string;
  refreshToken: string;
  djangoToken: string;
}

interface Session {
  id: string;
  userId: number;
  /** Counts the refresh tokens; only the newest one is good for long. */
  serial: number;
  /** The app has shown that it holds the newest pair. */
  isUsed?: boolean;
  /** Milliseconds, like the end. */
  renewed: number;
  ends: number;
}

export interface SavedSessions {
  jwtKey: string;
  refreshKey: string;
  sessions: Session[];
}

/** Where sessions outlive a restart, so that the app on a developer's screen stays signed in. */
export interface SessionStore {
  load(): SavedSessions | undefined;
  save(saved: SavedSessions): void;
}

const JWT_SECONDS = 10 * 60;
/** How long two pages of one browser may ask with the same token. */
const SECOND_CHANCE = 60_000;
const SESSION_MILLISECONDS = 30 * 86_400_000;
const MOST_SESSIONS_EACH = 50;

export class Sessions {
  private jwtKey = randomBytes(32);
  private refreshKey = randomBytes(32);
  private readonly byId = new Map<string, Session>();
  private readonly listeners: ((sessionId: string) => void)[] = [];

  constructor(
    private readonly clock: Clock,
    private readonly store?: SessionStore,
  ) {
    const saved = store?.load();
    if (!saved) return;
    this.jwtKey = Buffer.from(saved.jwtKey, 'base64');
    this.refreshKey = Buffer.from(saved.refreshKey, 'base64');
    for (const session of saved.sessions) {
      if (session.ends > clock.now()) this.byId.set(session.id, session);
    }
  }

  start(userId: number): Tokens {
    const others = [...this.byId.values()].filter((session) => session.userId === userId);
    for (const { id } of others.slice(0, -MOST_SESSIONS_EACH)) this.end(id);
    const session: Session = { id: randomUUID(), userId, serial: 0, renewed: 0, ends: 0 };
    this.byId.set(session.id, session);
    return { ...this.renew(session), djangoToken: randomBytes(24).toString('base64url') };
  }

  /** The session behind a JWT; nothing if it is forged or expired, or if its session has ended. */
  verify(jwtToken: string): { userId: number; sessionId: string } | undefined {
    const claims = readJwt(jwtToken, this.jwtKey);
    if (!claims || claims.exp * 1000 <= this.clock.now()) return undefined;
    const session = this.byId.get(claims.session_id);
    if (!session) return undefined;
    if (!session.isUsed && claims.serial === session.serial) {
      session.isUsed = true;
      this.save();
    }
    return { userId: session.userId, sessionId: session.id };
  }

  /**
   * A new pair for the newest refresh token. The one before it gives the same pair again until that has been used, as
   * the answer may be lost and the phone asleep for days. Any other old one that comes back has been copied by somebody,
   * and nobody can tell by whom, so it ends the session for both.
   */
  refresh(refreshToken: string): Omit<Tokens, 'djangoToken'> | undefined {
    const [id = '', serial = '', signature = ''] = refreshToken.split('.');
    const session = this.byId.get(id);
    if (!session || !isSignatureOf(`${id}.${serial}`, signature, this.refreshKey)) return undefined;
    const now = this.clock.now();
    if (!session.isUsed) session.renewed = now;
    const mayAskAgain = now < session.renewed + SECOND_CHANCE && now < session.ends;
    if (Number(serial) === session.serial - 1 && mayAskAgain) return this.issue(session);
    if (Number(serial) !== session.serial || session.ends <= now) {
      this.end(id);
      return undefined;
    }
    return this.renew(session);
  }

  /** Whose session this is, even when their account is closed. */
  ownerOf(sessionId: string): number | undefined {
    return this.byId.get(sessionId)?.userId;
  }

  end(sessionId: string) {
    if (!this.byId.delete(sessionId)) return;
    this.save();
    for (const listener of this.listeners) listener(sessionId);
  }

  /** Signs these people out everywhere, say after a new password, but for the session in which they ask for it. */
  endFor(isConcerned: (userId: number) => boolean, exceptId?: string) {
    for (const { id, userId } of [...this.byId.values()]) {
      if (id !== exceptId && isConcerned(userId)) this.end(id);
    }
  }

  whenEnded(listener: (sessionId: string) => void) {
    this.listeners.push(listener);
  }

  /** Refuses every JWT that is out there, so that each app has to renew its session. */
  refuseJwts() {
    this.jwtKey = randomBytes(32);
    this.save();
  }

  private renew(session: Session) {
    const now = this.clock.now();
    session.serial += 1;
    session.isUsed = false;
    session.renewed = now;
    session.ends = now + SESSION_MILLISECONDS;
    this.save();
    return this.issue(session);
  }

  private issue(session: Session) {
    const ticket = `${session.id}.${session.serial}`;
    const issued = Math.floor(this.clock.now() / 1000);
    const claims = {
      user_id: session.userId,
      session_id: session.id,
      serial: session.serial,
      iat: issued,
      exp: issued + JWT_SECONDS,
    };
    return {
      jwtToken: signJwt(claims, this.jwtKey),
      refreshToken: `${ticket}.${sign(ticket, this.refreshKey)}`,
    };
  }

  private save() {
    this.store?.save({
      jwtKey: this.jwtKey.toString('base64'),
      refreshKey: this.refreshKey.toString('base64'),
      sessions: [...this.byId.values()],
    });
  }
}
