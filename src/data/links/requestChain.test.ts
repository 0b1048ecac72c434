import { type ApolloClient, gql } from '@apollo/client';
import { recordedCalls } from '@/platform/services/recorder';
import { login, logout, selectAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { createClient } from '../createClient';
import { isConnectionError } from '../errors/ErrorType';
import { toClientError } from '../errors/toClientError';
import { installFakeServer, refusal } from '../testing/fakeServer';
import type { RequestScreens } from './openRequestScreen';

const mockTell = jest.fn();
const mockAnswers = jest.fn();
jest.mock('@/platform/device/otherTabs', () => {
  const listeners: Record<string, (news: object) => void> = {};
  return {
    listeners,
    createOtherTabs: (topic: string) => ({
      tell: (news: object) => mockTell(news),
      onNews: (listener: (news: object) => void) => {
        listeners[topic] = listener;
      },
      answers: async () => mockAnswers(),
    }),
  };
});
const hear = (topic: string, news: object) =>
  jest.requireMock('@/platform/device/otherTabs').listeners[topic](news);

const query = gql`query Feed($page: Int) { feed(page: $page) }`;
const mutation = gql`mutation Send { send }`;

const session = (name: string) => ({
  jwtToken: `jwt-${name}`,
  refreshToken: `refresh-${name}`,
  djangoToken: `django-${name}`,
});

const getTokens = () => selectAuthTokens(store.getState());

let server: ReturnType<typeof installFakeServer>;
let client: ApolloClient;
let openScreen: jest.Mock<Promise<void>, [route: keyof RequestScreens, params: unknown, onGone?: () => void]>;
let onForbidden: jest.Mock;

/** The parameters with which the screen was opened last. */
const shown = <Route extends keyof RequestScreens>(route: Route) =>
  openScreen.mock.calls.findLast(([name]) => name === route)?.[1] as RequestScreens[Route];

const ask = (page = 1, httpOptions = {}) =>
  client.query<{ feed: string }>({
    query,
    variables: { page },
    fetchPolicy: 'no-cache',
    context: { httpOptions },
  });

const send = (context = {}) => client.mutate({ mutation, fetchPolicy: 'no-cache', context });

/** Long enough for every pause of the chain. */
const settle = () => jest.advanceTimersByTimeAsync(10_000);

/** Ends in the answer or in the failure, so that a test can look at it after time has passed. */
const outcomeOf = (request: Promise<unknown>) => request.catch((error: unknown) => error);

beforeEach(() => {
  jest.useFakeTimers();
  server = installFakeServer();
  openScreen = jest.fn().mockResolvedValue(undefined);
  onForbidden = jest.fn();
  store.dispatch(login(session('a')));
  client = createClient({ openScreen, onForbidden });
});

afterEach(() => {
  jest.useRealTimers();
});

describe('an expired session', () => {
  /** Refresh tokens are good for one use, and a used one ends the session. */
  function renewOnce() {
    let isUsed = false;
    server.handlers.JwtTokenRefresh = () => {
      if (isUsed) return refusal('UNAUTHENTICATED');
      isUsed = true;
      return { data: { jwtTokenRefresh: { jwtToken: 'jwt-b', refreshToken: 'refresh-b' } } };
    };
  }

  const answerOnlyTo = (jwt: string) => {
    server.handlers.Feed = ({ headers }) =>
      headers.authorization === `Bearer ${jwt}` ? { data: { feed: 'tiles' } } : refusal('UNAUTHENTICATED');
  };

  test('is renewed once for all requests under way', async () => {
    answerOnlyTo('jwt-b');
    renewOnce();
    const answers = await Promise.all([1, 2, 3, 4, 5].map((page) => ask(page)));
    expect(answers.map(({ data }) => data?.feed)).toEqual(Array(5).fill('tiles'));
    expect(server.sent('JwtTokenRefresh')).toHaveLength(1);
    expect(server.sent('JwtTokenRefresh')[0]?.variables).toEqual({
      jwtToken: 'jwt-a',
      refreshToken: 'refresh-a',
    });
    expect(server.sent('Feed').map(({ variables }) => variables.page)).toEqual([
      1, 2, 3, 4, 5, 1, 2, 3, 4, 5,
    ]);
    expect(getTokens()).toEqual({ jwtToken: 'jwt-b', refreshToken: 'refresh-b', djangoToken: 'django-a' });
  });

  test('is not renewed again for a request that is refused late', async () => {
    answerOnlyTo('jwt-b');
    renewOnce();
    const answer = server.handlers.Feed;
    server.handlers.Feed = async (request) => {
      if (request.variables.page === 1) await new Promise((resolve) => setTimeout(resolve, 5000));
      return answer?.(request) ?? {};
    };
    const late = ask(1);
    await ask(2);
    await settle();
    expect((await late).data?.feed).toBe('tiles');
    expect(server.sent('JwtTokenRefresh')).toHaveLength(1);
    expect(openScreen).not.toHaveBeenCalled();
  });

  test.each([
    ['an error', () => refusal('UNAUTHENTICATED'), true],
    ['an HTTP status', () => ({ status: 403, contentType: 'text/html', body: '<h1>No</h1>' }), true],
    ['a failure of its own', () => refusal('INTERNAL_SERVER_ERROR'), false],
  ])('ends when the renewal is answered with %s: %#', async (_, answer, isLost) => {
    answerOnlyTo('jwt-b');
    server.handlers.JwtTokenRefresh = answer;
    const outcomes = await Promise.all([1, 2, 3].map((page) => outcomeOf(ask(page))));
    expect(outcomes).toEqual(Array(3).fill(expect.any(Error)));
    expect(new Set(outcomes).size).toBe(1);
    expect(openScreen.mock.calls).toEqual(isLost ? [['JwtTokenRefreshFailed', undefined]] : []);

    // The next request tries again.
    renewOnce();
    expect((await ask()).data?.feed).toBe('tiles');
  });

  test.each([
    ['logged out', () => store.dispatch(logout()), {}],
    ['logged in as someone else', () => store.dispatch(login(session('c'))), session('c')],
  ])('stays over for who has %s in the meantime', async (_, change, tokens) => {
    answerOnlyTo('jwt-b');
    server.handlers.JwtTokenRefresh = () => {
      change();
      return { data: { jwtTokenRefresh: { jwtToken: 'jwt-b', refreshToken: 'refresh-b' } } };
    };
    const outcomes = await Promise.all([1, 2].map((page) => outcomeOf(ask(page))));
    expect(outcomes).toEqual([expect.any(Error), expect.any(Error)]);
    expect(getTokens()).toEqual(tokens);
    expect(openScreen).not.toHaveBeenCalled();
  });

  test('signs nobody out who has logged in before its renewal was refused', async () => {
    answerOnlyTo('jwt-b');
    server.handlers.JwtTokenRefresh = () => {
      store.dispatch(login(session('c')));
      return refusal('UNAUTHENTICATED');
    };
    expect(await outcomeOf(ask())).toEqual(expect.any(Error));
    expect(getTokens()).toEqual(session('c'));
    expect(openScreen).not.toHaveBeenCalled();
  });

  test('that a copied tab has renewed is renewed here as well', async () => {
    renewOnce();
    answerOnlyTo('jwt-b');
    const request = ask();
    hear('renewed session', { from: session('a'), to: session('b') });
    expect((await request).data).toEqual({ feed: 'tiles' });
    expect(server.sent('JwtTokenRefresh')).toHaveLength(0);

    answerOnlyTo('jwt-c');
    server.handlers.JwtTokenRefresh = () => ({
      data: { jwtTokenRefresh: { jwtToken: 'jwt-c', refreshToken: 'refresh-c' } },
    });
    await ask();
    expect(mockTell.mock.lastCall).toMatchObject([{ from: session('b'), to: { jwtToken: 'jwt-c' } }]);

    hear('renewed session', { from: session('x'), to: session('y') });
    expect(getTokens().jwtToken).toBe('jwt-c');
  });

  test('is asked for in other tabs before it is renewed, and given to tabs that have missed it', async () => {
    renewOnce();
    answerOnlyTo('jwt-b');
    mockAnswers.mockImplementationOnce(() =>
      hear('renewed session', { from: session('a'), to: session('b') }),
    );
    expect((await ask()).data).toEqual({ feed: 'tiles' });
    expect(server.sent('JwtTokenRefresh')).toHaveLength(0);

    const issuedAt = (seconds: number) => ({
      ...session('a'),
      jwtToken: `.${btoa(JSON.stringify({ iat: seconds }))}.`,
    });
    store.dispatch(login(issuedAt(2000)));
    mockTell.mockClear();
    const missed = issuedAt(1000);
    for (const tokens of [missed, issuedAt(3000), { ...missed, djangoToken: 'another session' }]) {
      hear('doubtful session', tokens);
    }
    expect(mockTell.mock.calls).toEqual([[{ from: missed, to: issuedAt(2000) }]]);
  });

  test('is nothing to a request without one', async () => {
    store.dispatch(logout());
    answerOnlyTo('jwt-b');
    expect(toClientError(await outcomeOf(ask()))?.graphQLErrors[0]?.extensions?.code).toBe('UNAUTHENTICATED');
    expect(server.requests).toHaveLength(1);
  });
});

describe('a captcha', () => {
  beforeEach(() => {
    server.handlers.Send = ({ headers }) =>
      headers['ld-captcha-token']
        ? { data: { send: 'sent' } }
        : refusal('CAPTCHA_REQUIRED', 'Captcha', {
            originalError: { challengeId: 'challenge-1' },
          });
  });

  test('that is solved lets the request pass', async () => {
    const request = send();
    await settle();
    const { operationName, challengeId, onSuccess } = shown('Captcha');
    expect({ operationName, challengeId }).toEqual({ operationName: 'Send', challengeId: 'challenge-1' });
    onSuccess({ captchaToken: 'token', sessionId: 'session' });
    expect((await request).data).toEqual({ send: 'sent' });
    const [refused, repeated] = server.sent('Send');
    expect(repeated?.headers).toMatchObject({
      authorization: 'Bearer jwt-a',
      'ld-captcha-token': 'token',
      'ld-captcha-session-id': 'session',
    });
    expect(repeated?.headers['x-ld-request-id']).not.toBe(refused?.headers['x-ld-request-id']);
  });

  test('that is left unsolved fails the request', async () => {
    const request = outcomeOf(send());
    await settle();
    shown('Captcha').onFailure();
    expect(await request).toMatchObject({ name: 'UnfinishedChallengeError', reason: 'unsolved' });
  });

  test('is put to the user one at a time, and counts for all that was under way', async () => {
    server.handlers.Feed = () => refusal('CAPTCHA_REQUIRED');
    const requests = [outcomeOf(send()), outcomeOf(ask(1)), outcomeOf(ask(2))];
    await settle();
    expect(openScreen).toHaveBeenCalledTimes(1);
    shown('Captcha').onFailure();
    expect(await Promise.all(requests)).toEqual(
      Array(3).fill(expect.objectContaining({ reason: 'unsolved' })),
    );
    expect(await outcomeOf(ask(3))).toMatchObject({ reason: 'unsolved' });
    expect(openScreen).toHaveBeenCalledTimes(1);

    await jest.advanceTimersByTimeAsync(500);
    outcomeOf(ask(4));
    await settle();
    expect(openScreen).toHaveBeenCalledTimes(2);
  });

  test('whose screen fails holds up nobody', async () => {
    const request = outcomeOf(send());
    await settle();
    openScreen.mock.lastCall?.[2]?.();
    expect(await request).toMatchObject({ reason: 'unsolved' });
    await jest.advanceTimersByTimeAsync(500);
    outcomeOf(send());
    await settle();
    expect(openScreen).toHaveBeenCalledTimes(2);
  });

  test('can be asked for with an error status', async () => {
    const { Send } = server.handlers;
    server.handlers.Send = async (request) => {
      const answer = await Send?.(request);
      return answer && 'errors' in answer
        ? { status: 403, contentType: 'application/json', body: JSON.stringify(answer) }
        : (answer ?? {});
    };
    const request = send();
    await settle();
    shown('Captcha').onSuccess({ captchaToken: 'token', sessionId: 'session' });
    expect((await request).data).toEqual({ send: 'sent' });
  });

  test('that cannot be shown fails the request', async () => {
    openScreen.mockRejectedValue(new Error('No such screen'));
    expect(await outcomeOf(send())).toEqual(new Error('No such screen'));
  });
});

describe('a challenge', () => {
  let isPassed: boolean;

  beforeEach(() => {
    isPassed = false;
  });

  const demand = (code: string) => {
    server.handlers.Send = () => (isPassed ? { data: { send: 'sent' } } : refusal(code));
  };

  test('can be left, taken up again and passed', async () => {
    demand('MFA_REQUIRED');
    const request = send();
    await settle();
    shown('InlineChallengeStack').onOTPFlowAborted();
    await settle();
    shown('InlineChallengeTryAgainDialog').onAffirm();
    await settle();
    isPassed = true;
    shown('InlineChallengeStack').onOTPFlowCompleted();
    expect((await request).data).toEqual({ send: 'sent' });
    expect(server.sent('Send')).toHaveLength(2);
  });

  test('asks once, though its screen says twice that it was left', async () => {
    demand('EMAIL_VERIFICATION_REQUIRED');
    const request = outcomeOf(send());
    await settle();
    const { onFlowAborted, onEmailSent } = shown('ConfirmCurrentEmailLanding');
    onFlowAborted();
    onFlowAborted();
    onEmailSent();
    await settle();
    expect(openScreen.mock.calls.map(([route]) => route)).toEqual([
      'ConfirmCurrentEmailLanding',
      'InlineChallengeTryAgainDialog',
    ]);
    shown('InlineChallengeTryAgainDialog').onReject();
    expect(await request).toMatchObject({ reason: 'declined' });
  });

  test('that goes on in an e-mail ends the request', async () => {
    demand('EMAIL_VERIFICATION_REQUIRED');
    const request = outcomeOf(send());
    await settle();
    shown('ConfirmCurrentEmailLanding').onEmailSent();
    expect(await request).toMatchObject({ reason: 'emailSent' });
    expect(server.sent('Send')).toHaveLength(1);
  });

  test.each([
    ['nobody', () => store.dispatch(logout())],
    ['somebody else', () => store.dispatch(login(session('c')))],
  ])('ends with its session, and asks %s to try again', async (_, change) => {
    demand('MFA_REQUIRED');
    const request = outcomeOf(send());
    await settle();
    change();
    shown('InlineChallengeStack').onOTPFlowAborted();
    await settle();
    expect(await request).toMatchObject({ reason: 'declined' });
    expect(openScreen).toHaveBeenCalledTimes(1);
  });

  test('is not put to someone who is signed out', async () => {
    store.dispatch(logout());
    demand('MFA_REQUIRED');
    await outcomeOf(send());
    expect(openScreen).not.toHaveBeenCalled();
  });
});

describe('a blocked request', () => {
  const error = {
    title: 'Not here',
    description: 'We are not in your country yet.',
    error_code: 'UNAVAIL_GEO',
    context: { actions: [{ label: 'Help', action_path: 'https://lindora.test/help' }] },
  };

  test('tells why', async () => {
    server.handlers.Feed = () => refusal(1020, 'Blocked', { originalError: { error } });
    await outcomeOf(ask());
    expect(onForbidden).toHaveBeenCalledWith({
      title: 'Not here',
      description: 'We are not in your country yet.',
      errorCode: 'UNAVAIL_GEO',
      actions: [{ label: 'Help', actionPath: 'https://lindora.test/help' }],
    });
  });

  test('is the number 1020 in the first error, nothing else', async () => {
    server.handlers.Feed = () => refusal('1020');
    await outcomeOf(ask());
    server.handlers.Feed = () => ({ errors: [refusal(404), refusal(1020)].flatMap(({ errors }) => errors) });
    await outcomeOf(ask());
    expect(onForbidden).not.toHaveBeenCalled();
  });
});

test('a request waits for the screen that asks for it, in the background only briefly', async () => {
  server.handlers.Feed = () => ({ data: { feed: 'tiles' } });
  const draw = jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation(() => 1);
  const answer = client.query({ query, fetchPolicy: 'no-cache', context: { afterPaint: true } });
  await jest.advanceTimersByTimeAsync(50);
  expect(server.sent('Feed')).toEqual([]);
  draw.mock.calls[0]?.[0](0);
  await jest.advanceTimersByTimeAsync(1);
  expect(server.sent('Feed')).toHaveLength(1);
  await answer;

  const unseen = client.query({ query, fetchPolicy: 'no-cache', context: { afterPaint: true } });
  await settle();
  await unseen;
  expect(server.sent('Feed')).toHaveLength(2);
  draw.mockRestore();
});

describe('a failure', () => {
  test('of the connection is tried again for a query that asks for it', async () => {
    const request = outcomeOf(ask(1, { maxConnectionRetries: 3 }));
    await settle();
    const error = await request;
    expect(server.sent('Feed')).toHaveLength(4);
    expect(isConnectionError(error)).toBe(true);
    expect(toClientError(error)?.networkError).toMatchObject({
      operationName: 'Feed',
      errorType: 'connection',
      retries: { attempt: 4, remaining: 0 },
    });
  });

  test('never sends a mutation twice', async () => {
    const httpOptions = { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true };
    const lost = outcomeOf(send({ httpOptions }));
    await settle();
    await lost;
    server.handlers.Send = () => refusal('INTERNAL_SERVER_ERROR');
    const refused = outcomeOf(send({ httpOptions }));
    await settle();
    await refused;
    expect(server.sent('Send')).toHaveLength(2);
  });

  test.each([
    ['INTERNAL_SERVER_ERROR', 3],
    [404, 1],
    [1020, 1],
  ])('%s of the server is answered after %d requests', async (code, count) => {
    const answers = [refusal(code), refusal(code), { data: { feed: 'tiles' } }];
    server.handlers.Feed = () => answers.shift() ?? {};
    const request = outcomeOf(ask(1, { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true }));
    await settle();
    await request;
    expect(server.sent('Feed')).toHaveLength(count);
  });

  test.each([
    ['an error page', { status: 502, contentType: 'text/html', body: '<h1>Bad gateway</h1>' }, 'status'],
    ['a page in place of data', { status: 200, contentType: 'text/html', body: '<h1>Hi</h1>' }, 'body'],
  ])('through %s is no lost connection', async (_, page, errorType) => {
    server.handlers.Feed = () => page;
    const error = await outcomeOf(ask());
    expect(isConnectionError(error)).toBe(false);
    expect(toClientError(error)?.networkError).toMatchObject({ errorType, statusCode: page.status });
  });

  test('by a silent server ends after a minute', async () => {
    server.handlers.Feed = () => new Promise(() => {});
    const request = outcomeOf(ask());
    await jest.advanceTimersByTimeAsync(60_000);
    expect(isConnectionError(await request)).toBe(true);
  });

  test('by the caller is named "AbortError", whatever the reason', async () => {
    server.handlers.Feed = () => new Promise(() => {});
    const controller = new AbortController();
    const request = outcomeOf(
      client.query({
        query,
        fetchPolicy: 'no-cache',
        context: { fetchOptions: { signal: controller.signal } },
      }),
    );
    await settle();
    controller.abort('A newer question was asked');
    expect(await request).toMatchObject({ name: 'AbortError' });
    expect(isConnectionError(await request)).toBe(false);
  });

  test('is reported without what was sent', async () => {
    await outcomeOf(
      client.mutate({
        mutation: gql`mutation Login($secret: String) { login(secret: $secret) }`,
        variables: { secret: 'hunter2' },
        fetchPolicy: 'no-cache',
      }),
    );
    const calls = recordedCalls();
    expect(calls).toContainEqual(
      expect.objectContaining({
        operation: 'logEvent',
        details: {
          name: 'LD_NETWORK_ERROR',
          params: expect.objectContaining({ operation_name: 'Login', attempt_number: 1, retries_left: 0 }),
        },
      }),
    );
    expect(JSON.stringify(calls)).not.toContain('hunter2');
  });

  test('shows in the errors of the answer which operation it was', async () => {
    server.handlers.Feed = () => refusal('INTERNAL_SERVER_ERROR');
    const error = toClientError(await outcomeOf(ask()));
    expect(error?.graphQLErrors[0]?.extensions?.operationName).toBe('Feed');
  });

  test.each([false, null, { success: false }])('is also a mutation answered with %j', async (answer) => {
    server.handlers.Send = () => ({ data: { send: answer } });
    const update = jest.fn();
    const before = recordedCalls().length;
    const request = outcomeOf(client.mutate({ mutation, update }));
    expect(toClientError(await request)?.graphQLErrors[0]?.extensions?.code).toBe('REFUSED');
    expect(update).not.toHaveBeenCalled();
    const calls = recordedCalls().slice(before);
    expect(JSON.stringify(calls)).toContain('GraphQL gql error: Send');
    const spans = calls.flatMap(({ operation, details }) => (operation === 'span' ? [details] : []));
    expect(spans).toMatchObject([
      { name: 'http Send', status: 'ok' },
      { name: 'graphql Send', status: 'error' },
    ]);
  });
});
