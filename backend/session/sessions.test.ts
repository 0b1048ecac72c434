import { Clock } from '../clock';
import { type SavedSessions, Sessions } from './sessions';

const start = () => {
  const clock = new Clock();
  const sessions = new Sessions(clock);
  return { clock, sessions, tokens: sessions.start(101) };
};

describe('a JWT', () => {
  it('names its user until it expires', () => {
    const { clock, sessions, tokens } = start();
    expect(sessions.verify(tokens.jwtToken)?.userId).toBe(101);
    clock.advance({ minutes: 11 });
    expect(sessions.verify(tokens.jwtToken)).toBeUndefined();
  });

  it('is refused when changed, signed by somebody else, or not a token at all', () => {
    const { sessions, tokens } = start();
    const [header = '', payload = '', signature = ''] = tokens.jwtToken.split('.');
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
    const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
    const refused = [
      `${header}.${encode({ ...claims, user_id: 105 })}.${signature}`,
      `${encode({ alg: 'none' })}.${payload}.`,
      `${header}.${payload}.`,
      new Sessions(new Clock()).start(101).jwtToken,
      'null',
      '',
    ];
    for (const token of refused) expect(sessions.verify(token)).toBeUndefined();
  });

  it('ends with its session, and with the key of all', () => {
    const { sessions, tokens } = start();
    const ended: string[] = [];
    sessions.whenEnded((id) => ended.push(id));
    const { sessionId = '' } = sessions.verify(tokens.jwtToken) ?? {};
    sessions.end(sessionId);
    expect(ended).toEqual([sessionId]);
    expect(sessions.verify(tokens.jwtToken)).toBeUndefined();
    expect(sessions.refresh(tokens.refreshToken)).toBeUndefined();

    const other = sessions.start(102);
    sessions.refuseJwts();
    expect(sessions.verify(other.jwtToken)).toBeUndefined();
    expect(sessions.verify(sessions.refresh(other.refreshToken)?.jwtToken ?? '')?.userId).toBe(102);
  });
});

describe('a refresh token', () => {
  it('gives the same new pair until that is used; a minute later it ends the session for every holder', () => {
    const { clock, sessions, tokens } = start();
    sessions.refresh(tokens.refreshToken);
    clock.advance({ days: 2 });
    const second = sessions.refresh(tokens.refreshToken);
    expect(sessions.refresh(tokens.refreshToken)?.refreshToken).toBe(second?.refreshToken);
    expect(sessions.verify(second?.jwtToken ?? '')?.userId).toBe(101);
    expect(sessions.refresh(tokens.refreshToken)?.refreshToken).toBe(second?.refreshToken);
    clock.advance({ days: 2 });
    expect(sessions.refresh(tokens.refreshToken)).toBeUndefined();
    expect(sessions.verify(second?.jwtToken ?? '')).toBeUndefined();
    expect(sessions.refresh(second?.refreshToken ?? '')).toBeUndefined();
  });

  it('is refused at once when two newer ones are out', () => {
    const { sessions, tokens } = start();
    sessions.refresh(sessions.refresh(tokens.refreshToken)?.refreshToken ?? '');
    expect(sessions.refresh(tokens.refreshToken)).toBeUndefined();
  });

  it("can't be made up, nor used to end somebody else's session", () => {
    const { sessions, tokens } = start();
    const [id] = tokens.refreshToken.split('.');
    for (const forged of [`${id}.1.x`, `${id}.2.${'a'.repeat(43)}`, `${id}`, '']) {
      expect(sessions.refresh(forged)).toBeUndefined();
    }
    expect(sessions.refresh(tokens.refreshToken)).toBeDefined();
  });

  it('expires after a month without use', () => {
    const { clock, sessions, tokens } = start();
    clock.advance({ days: 31 });
    expect(sessions.refresh(tokens.refreshToken)).toBeUndefined();
  });
});

it('keeps people signed in over a restart', () => {
  let saved: SavedSessions | undefined;
  const store = { load: () => saved, save: (next: SavedSessions) => (saved = structuredClone(next)) };
  const { jwtToken, refreshToken } = new Sessions(new Clock(), store).start(101);
  const restarted = new Sessions(new Clock(), store);
  expect(restarted.verify(jwtToken)?.userId).toBe(101);
  expect(restarted.refresh(refreshToken)).toBeDefined();
  restarted.endFor(() => true);
  expect(new Sessions(new Clock(), store).refresh(refreshToken)).toBeUndefined();
});
