import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { askAhead, fetchUnlessAsked } from './askAhead';
import { getRequestHeaders } from './requestHeaders';

const send = jest.spyOn(globalThis, 'fetch');

afterEach(() => {
  jest.useRealTimers();
  store.dispatch(logout());
});

const signIn = () => void store.dispatch(login({ jwtToken: 'a', refreshToken: 'b', djangoToken: 'c' }));

test.each<[string, number, () => void]>([
  ['is taken', 1, () => undefined],
  ['is too old after a minute', 2, () => jest.advanceTimersByTime(61_000)],
  ['is not for who has signed in since', 2, signIn],
])('the answer to a question asked ahead %s', async (_, requests, wait) => {
  jest.useFakeTimers();
  send.mockReset().mockImplementation(async () => new Response('{}'));
  const variables = { withDebugInformation: false, input: { searchParams: [] } };
  const early = await askAhead('GetModularFeed', GetModularFeedDocument, variables);
  const [[address = '', { body } = {}] = []] = send.mock.calls;
  wait();
  const late = await fetchUnlessAsked(address, { body, headers: { ...getRequestHeaders() } });
  expect(send).toHaveBeenCalledTimes(requests);
  expect(late === early).toBe(requests === 1);
});
