import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { askAhead, fetchUnlessAsked, readAhead } from './askAhead';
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
  send.mockReset().mockImplementation(async () => Response.json({ data: { modularFeed: null } }));
  const variables = { withDebugInformation: false, input: { searchParams: [] } };
  const question = ['GetModularFeed', GetModularFeedDocument, variables] as const;
  const early = await askAhead(...question);
  expect(early).toEqual({ modularFeed: null });
  const [[address = '', { body } = {}] = []] = send.mock.calls;
  wait();
  const isTaken = requests === 1;
  expect(readAhead(...question)).toBe(isTaken ? early : undefined);
  const late = await fetchUnlessAsked(address, { body, headers: { ...getRequestHeaders() } });
  expect(await late.json()).toEqual({ data: early });
  expect(send).toHaveBeenCalledTimes(requests);

  // A refresh asks the server.
  await fetchUnlessAsked(address, { body, headers: { ...getRequestHeaders() } });
  expect(readAhead(...question)).toBeUndefined();
  expect(send).toHaveBeenCalledTimes(requests + 1);
});
