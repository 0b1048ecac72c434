import type { NavigationState, PartialState } from '@react-navigation/native';
import { linking } from '@/platform/other-apps/linking';
import { links } from '@/platform/services/links';
import { CoreRoute } from '../routes/core';
import { createAddressBook } from './AddressBook';
import { getPathFromState } from './getPathFromState';
import { getStateFromPath } from './getStateFromPath';
import { getInitialURL, subscribeToLinks } from './linkSources';
import { isBranchLink } from './openExternalUrl';

jest.mock('@/platform/bundle/buildConfig', () => ({
  Config: { BRANCH_SHORT_DOMAIN: 'lnk.test', BRANCH_PRIMARY_LINK: 'go.lindora.test' },
}));

const addresses = createAddressBook(CoreRoute.RootBottomTab, {
  RootBottomTab: {
    screens: {
      HomeStackNavigator: {
        initialRouteName: 'HomeLanding',
        screens: {
          HomeLanding: { path: '' },
          ItemsSearchFeed: { path: 'itemfeed', query: 'any' },
          RecommendedItemsFeed: { path: 'recommended-items', query: 'any' },
          JobsSearchFeed: { path: 'jobsfeed', query: 'any' },
        },
      },
      Inbox: { path: 'messages' },
    },
  },
  Discussion: { path: 'chat/:discussionId?', query: ['listingId'] },
  ItemDetail: { path: 'item/detail/:listingId' },
  RateUser: { path: 'rate/transaction/:listingId' },
  SavedSearch: { path: 'search/savedsearches/:aid/:vertical?' },
});

type State = PartialState<NavigationState>;

/** The focused screens from the root on, and the parameters of the last. */
function describeState(state?: State): [string, object?] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route?.state) return [route?.name ?? '', route?.params];
  const [inner, params] = describeState(route.state);
  return [`${route.name} > ${inner}`, params];
}

const home = 'RootBottomTab > HomeStackNavigator';

it.each([
  ['item/123/buyers', 'RateUser', { listingId: '123' }],
  ['rate/order/9', 'RateUser', { listingId: '9' }],
  ['search/searchalerts/77', 'SavedSearch', { aid: '77' }],
  ['search/searchalerts/77?vertical=jobs', 'SavedSearch', { aid: '77', vertical: 'jobs' }],
  ['search', `${home} > ItemsSearchFeed`, undefined],
  ['search?q=a%26b', `${home} > ItemsSearchFeed`, { q: 'a&b', QUERY_SOURCE: 'action_path' }],
  [
    '/search-feed-screen?q=lamp&query_source=x',
    `${home} > ItemsSearchFeed`,
    { q: 'lamp', query_source: 'x' },
  ],
  [
    'search?curated_type=a&QUERY_SOURCE=jobs',
    `${home} > RecommendedItemsFeed`,
    { curated_type: 'a', QUERY_SOURCE: 'jobs' },
  ],
  ['search?q=a&QUERY_SOURCE=jobs', `${home} > JobsSearchFeed`, { q: 'a', QUERY_SOURCE: 'jobs' }],
  ['chat/42', 'Discussion', { discussionId: '42' }],
  ['item/5/discussions/42/messages', 'Discussion', { discussionId: '42', listingId: '5' }],
  ['item/detail/5?title=Fake&props=1&screen=Inbox', 'ItemDetail', { listingId: '5' }],
  ['item/detail/5?props', 'ItemDetail', { listingId: '5' }],
  ['itemfeed?props=1&details=2', `${home} > ItemsSearchFeed`, {}],
  ['nowhere/at/all', '', undefined],
])('%s opens %s', (path, screen, params) => {
  expect(describeState(getStateFromPath(path, addresses))).toEqual([screen, params]);
});

it('puts the inbox below a chat, which is a new one for each link', () => {
  const [first, second] = [getStateFromPath('chat/42', addresses), getStateFromPath('chat/42', addresses)];
  expect(describeState({ routes: first?.routes.slice(0, 1) ?? [] })[0]).toBe('RootBottomTab > Inbox');
  expect(first?.routes[1]?.key).not.toBe(second?.routes[1]?.key);
});

it('puts the item below a question about it', () => {
  const state = getStateFromPath('chat?listingId=5', addresses);
  expect(state?.routes.map(({ name }) => name)).toEqual(['RootBottomTab', 'ItemDetail', 'Discussion']);
  expect(describeState(state)).toEqual(['Discussion', { listingId: '5' }]);
});

const tabs = {
  name: 'RootBottomTab',
  state: { type: 'tab', index: 1, routes: [{ name: 'Home' }, { name: 'Inbox' }] },
};

it.each<[string, State]>([
  [
    '/item/detail/5',
    { routes: [tabs, { name: 'ItemDetail', params: { listingId: 5, listing: { title: 'a' } } }] },
  ],
  [
    '/chat?listingId=a%20b',
    { routes: [tabs, { name: 'Discussion', params: { listingId: 'a b', onDone: () => {} } }] },
  ],
  // A dialog, a screen without its id and one with an endless text keep the address below them.
  ['/messages', { routes: [tabs, { name: '/error-dialog', params: { props: { a: 1 } } }] }],
  [
    '/messages?step=auth/log-in',
    {
      routes: [
        tabs,
        {
          name: '/auth',
          state: { type: 'stack', routes: [{ name: '/auth/landing' }, { name: '/auth/log-in' }] },
        },
      ],
    },
  ],
  ['/messages', { routes: [tabs, { name: 'ItemDetail', params: { listing: {} } }] }],
  ['/messages', { routes: [tabs, { name: 'ItemDetail', params: { listingId: 'x'.repeat(40_000) } }] }],
])('shows %s', (path, state) => {
  expect(getPathFromState(state, addresses)).toBe(path);
});

it.each([
  ['https://go.lindora.test/x', true],
  ['https://lnk.test/x', true],
  ['https://lnk.test', false],
  ['https://else.where/?next=https://go.lindora.test/x', false],
  ['', false],
])('takes %s for a link of the link service: %s', (url, expected) => {
  expect(isBranchLink(url)).toBe(expected);
});

it('asks for the first link in turn, past those who fail or never answer', async () => {
  jest.useFakeTimers();
  const fails = async () => Promise.reject(new Error('no service'));
  const url = getInitialURL([
    fails,
    () => new Promise(() => {}),
    async () => null,
    async () => 'ldapp://a',
    async () => 'b',
  ]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await url).toBe('ldapp://a');
  jest.useRealTimers();
});

it('leaves short links to their service, which knows their pages, and takes all others', async () => {
  jest.replaceProperty(links, 'isConnected', true);
  const initial = jest.spyOn(linking, 'getInitialUrl');
  const onUrl = jest.spyOn(linking, 'onUrl');
  const listener = jest.fn();
  const stop = subscribeToLinks(listener);
  for (const [url, isPage] of [
    ['https://go.lindora.test/x', false],
    ['ldapp://messages', true],
  ] as const) {
    initial.mockResolvedValueOnce(url);
    expect(await getInitialURL()).toBe(isPage ? url : undefined);
    onUrl.mock.calls[0]?.[0](url);
  }
  expect(listener.mock.calls).toEqual([['ldapp://messages']]);
  stop();
  jest.restoreAllMocks();
});
