import { connect } from 'node:net';
import { gql } from '@apollo/client';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { Backend } from './backend';
import { createContext } from './context';
import type { BackendModule } from './module';
import { listen } from './testing/listen';
import { TestBackend } from './testing/testBackend';

const backend = new TestBackend();

describe('who may ask', () => {
  it('answers pages of this machine, with the headers that they ask for', async () => {
    const preflight = await backend.send('OPTIONS', '/graphql', undefined, {
      headers: {
        origin: 'http://localhost:8081',
        'access-control-request-headers': 'authorization,x-ld-request-id',
      },
    });
    expect(preflight.status).toBe(204);
    expect(Object.fromEntries(preflight.headers)).toMatchObject({
      'access-control-allow-origin': 'http://localhost:8081',
      'access-control-allow-headers': 'authorization,x-ld-request-id',
      'access-control-allow-credentials': 'true',
    });
  });

  it('lets no page read what the browser has kept from showing it', async () => {
    const shown = await backend.send('GET', '/up');
    expect(shown.headers.get('vary')).toBe('origin');
  });

  it('turns pages of other machines away, and names that were pointed here', async () => {
    const foreign = await backend.send(
      'POST',
      '/dev/api/reset',
      {},
      { headers: { origin: 'https://example.com' } },
    );
    expect(foreign.status).toBe(403);
    expect(foreign.headers.has('access-control-allow-origin')).toBe(false);
    expect((await backend.send('GET', 'http://example.com/dev')).status).toBe(403);
  });

  it('leads people who follow a shared link to the app, and nothing else', async () => {
    const follow = (accept: string, query = 'ref=mail') =>
      backend.send('GET', `/p/maya?${query}`, undefined, { headers: { accept } });
    const page = await follow('text/html,application/xhtml+xml');
    expect([page.status, page.headers.get('location')]).toEqual([
      302,
      'http://localhost:8081/p/maya?ref=mail',
    ]);
    expect((await follow('image/png')).status).toBe(404);
    expect((await follow('text/html', 'flavour=app')).status).toBe(404);
  });

  it('knows the caller from the session alone', async () => {
    const headers = { 'X-LD-USER-ID': '105', 'X-LD-AUTH-PASS': '1' };
    const { errors } = await backend.ask(GetAuthUserDocument, undefined, { headers });
    expect(errors).toMatchObject([{ extensions: { code: 'UNAUTHENTICATED' } }]);
    const { data } = await backend.ask(GetAuthUserDocument, undefined, { as: 'buyer', headers });
    expect(data?.me).toMatchObject({ id: 101, account: { email: 'buyer@lindora.test' } });
  });

  it('refuses a request with a bad token also where nobody needs to be signed in', async () => {
    const ask = gql`
      query Profile {
        publicProfile(userId: 105) {
          name
          phoneNumber
        }
      }
    `;
    expect((await backend.ask(ask)).data).toEqual({
      publicProfile: { name: 'Olivia Reed', phoneNumber: null },
    });
    const { errors } = await backend.ask(ask, undefined, { jwtToken: 'old' });
    expect(errors).toMatchObject([{ extensions: { code: 'UNAUTHENTICATED' } }]);
    expect(backend.reports.at(-1)).toBe('Profile was refused: UNAUTHENTICATED');
  });

  it('lets only the owner or the members pass', () => {
    const { world, sessions, realtime } = backend;
    const parts = {
      world,
      sessions,
      realtime,
      origin: '',
      headers: new Headers(),
      remoteAddress: '',
      sessionId: '',
      tokenRefused: false,
    };
    const buyer = createContext({ ...parts, caller: world.people.named('buyer') });
    expect(buyer.requireOneOf(105, 101).id).toBe(101);
    expect(() => buyer.requireOneOf(105)).toThrow(
      expect.objectContaining({ extensions: expect.objectContaining({ code: 403 }) }),
    );
    const nobody = createContext({ ...parts, caller: undefined });
    expect(() => nobody.requireOneOf(101)).toThrow(
      expect.objectContaining({ extensions: { code: 'UNAUTHENTICATED' } }),
    );
  });
});

describe('rude requests', () => {
  it('are refused without a word about the inside', async () => {
    const broken = ['{', 'null', '[]', '{"query":5}', '{"query":"{ me { id"}', '{"query":"{ nothing }"}'];
    for (const body of broken) {
      const answer = await backend.send('POST', '/graphql', body);
      expect(answer.status).toBeLessThan(500);
      expect(await answer.text()).not.toMatch(/node_modules|at .*\.ts/);
    }
  });

  it('can’t ask for endless answers', async () => {
    const nest = (depth: number): string => (depth === 0 ? 'name' : `ofType { ${nest(depth - 1)} }`);
    const deep = `{ __schema { types { ${nest(30)} } } }`;
    const doubling = Array.from(
      { length: 20 },
      (_, i) => `fragment f${i} on User { ...f${i + 1} a: id b: id ...f${i + 1} }`,
    );
    const wide = `{ me { ...f0 } } ${doubling.join(' ')} fragment f20 on User { id }`;
    const lists = Array.from({ length: 30 }, (_, i) => `q${i}: __schema { types { name } }`);
    for (const query of [deep, wide, `{ ${lists.join(' ')} }`]) {
      expect(await (await backend.send('POST', '/graphql', { query })).text()).toContain(
        'asks for too much at once',
      );
    }
  });

  it('don’t stop the server: bad hosts, endless bodies, bytes that are no request', async () => {
    const { port, close } = await listen(backend);
    const talk = (bytes: string) =>
      new Promise<string>((resolve) => {
        let answer = '';
        const socket = connect(port, '127.0.0.1', () => socket.write(bytes));
        socket.on('data', (data) => {
          answer += data;
          socket.end();
        });
        socket.on('error', () => resolve(answer));
        socket.on('close', () => resolve(answer));
      });
    expect(await talk('GET / HTTP/1.1\r\nHost: a b\r\nConnection: close\r\n\r\n')).toContain(' 400 ');
    expect(
      await talk('GET //localhost/dev HTTP/1.1\r\nHost: example.com\r\nConnection: close\r\n\r\n'),
    ).toContain(' 403 ');
    expect(await talk('\x00\x01\x02\r\n\r\n')).toContain(' 400 ');
    const large = 'x'.repeat(200_000);
    expect(
      await talk(
        `POST /cookies HTTP/1.1\r\nHost: localhost\r\nContent-Length: ${large.length}\r\n\r\n${large}`,
      ),
    ).toContain(' 413 ');
    const upgrade =
      'Connection: Upgrade\r\nUpgrade: websocket\r\nSec-WebSocket-Version: 13\r\nSec-WebSocket-Key: ';
    const key = 'dGhlIHNhbXBsZSBub25jZQ==';
    expect(
      await talk(`GET //?access_token HTTP/1.1\r\nHost: localhost\r\n${upgrade}${key}\r\n\r\n`),
    ).toContain('40142');
    expect(await talk(`GET / HTTP/1.1\r\nHost: localhost\r\n${upgrade}\r\n\r\n`)).toContain(' 400 ');
    expect(await talk(`GET / HTTP/1.1\r\nHost: example.com\r\n${upgrade}${key}\r\n\r\n`)).toBe('');
    expect((await fetch(`http://127.0.0.1:${port}/up`)).status).toBe(200);
    await close();
  });
});

describe('a backend with other modules', () => {
  const ask = async (modules: BackendModule[], query: string, variables = {}) => {
    const request = new Request('http://localhost/graphql', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ query, variables }),
    });
    return (await new Backend(modules).handle(request)).text();
  };

  it('says which operation nobody answers yet', async () => {
    const { errors } = JSON.parse(await ask([], '{ me { id } }'));
    expect(errors).toMatchObject([
      { message: expect.stringContaining('"me"'), extensions: { code: 'NOT_IMPLEMENTED' } },
    ]);
  });

  it('reports a fault to the terminal, without what was sent, and to the caller without what happened', async () => {
    const log = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
    const resetPasswordConfirm = () => {
      throw new Error('Out of order');
    };
    const answer = await ask(
      [{ name: 'faulty', resolvers: { Mutation: { resetPasswordConfirm } } }],
      'mutation ($password: String!) { resetPasswordConfirm(password: $password, confirmationToken: "t0ken") }',
      { password: 's3cret' },
    );
    const logged = log.mock.calls.join();
    log.mockRestore();
    expect(logged).toContain('Out of order');
    expect(logged).not.toMatch(/s3cret|t0ken/);
    expect(answer).toContain('INTERNAL_SERVER_ERROR');
    expect(answer).not.toContain('Out of order');
  });

  it('refuses to start when two modules answer the same field', () => {
    const people = { name: 'people', resolvers: { Query: { me: () => null } } };
    expect(() => new Backend([people, { ...people, name: 'others' }])).toThrow('Query.me');
  });
});
