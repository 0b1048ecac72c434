import { screen, userEvent, within } from '@testing-library/react-native';
import { experimentClient } from '@/config/experiments/experimentClient';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetLocalNewsFeedDocument } from '@/graphql/generated/news';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { LocalNewsFeedScreen } from './LocalNewsFeedScreen';
import { LocalNewsWebViewScreen } from './LocalNewsWebViewScreen';

const user = userEvent.setup();

const article = (id: string, formattedDate = 'Dec 23') => ({
  __typename: 'ModularFeedTileLocalNews' as const,
  tileId: id,
  tileType: ModularFeedTileType.LocalNews,
  localNews: {
    id,
    title: `Article ${id}`,
    source: 'Lantern',
    formattedDate,
    topics: ['a', 'b'],
    categories: null,
  },
});

const open = (options: Parameters<typeof openScreen>[1] = {}) =>
  openScreen(LocalNewsFeedScreen, {
    route: LocalNewsRoute.LocalNewsFeed,
    screens: { [LocalNewsRoute.LocalNewsWebView]: LocalNewsWebViewScreen },
    leadsTo: [LDNavigableRoute.AuthStack],
    ...options,
  });

const thumbs = (place = 0) => {
  const votes = within(screen.getAllByTestId('LocalNewsVoting').at(place) ?? screen.root);
  return {
    up: votes.getByRole('button', { name: 'I like this article' }),
    down: votes.getByRole('button', { name: 'I don’t like this article' }),
  };
};

beforeEach(() =>
  server.answer(GetLocalNewsFeedDocument, {
    modularFeed: { looseTiles: [article('1'), article('2', ''), article('1')], pageCursor: null },
  }),
);

afterEach(() => jest.restoreAllMocks());

test('an article that comes twice is shown once, with its paper and its day', async () => {
  await open();
  expect(screen.getAllByText(/^Article/)).toHaveLength(2);
  expect(screen.getByText(/^Lantern\s+•\s+Dec 23$/)).toBeOnTheScreen();
  expect(screen.getByText('Lantern')).toBeOnTheScreen();
});

test('a reader has one vote, which the article’s own page shows too', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  await open({ user: {} });
  await user.press(thumbs().up);
  expect(thumbs().up).toBeSelected();
  await user.press(thumbs().down);
  expect(thumbs().up).not.toBeSelected();
  expect(thumbs(1).down).not.toBeSelected();

  await user.press(screen.getByText('Article 1'));
  await screen.findByTestId('WebViewScreen.Header');
  expect(thumbs(-1).down).toBeSelected();
  await user.press(thumbs(-1).down);
  expect(thumbs(-1).down).not.toBeSelected();
  const votes = log.mock.calls
    .map(([, event]) => event)
    .filter((event) => event?.element_name === 'local_news_voting');
  expect(votes).toMatchObject([
    { action_type: 'Like', screen_name: 'LocalNewsFeed', topics: 'a,b', categories: '' },
    { action_type: 'Dislike', screen_name: 'LocalNewsFeed' },
    { action_type: 'Dislike', screen_name: 'LocalNewsWebView' },
  ]);
});

test('whoever isn’t signed in is asked to before their vote counts', async () => {
  await open();
  await user.press(thumbs().up);
  expect(await screen.findByText(/^AuthStack|^\/auth/)).toBeOnTheScreen();
});

test('people outside of the experiment see nothing, and nothing is loaded', async () => {
  const off = { is_enabled: false };
  jest
    .spyOn(experimentClient, 'getExperiment')
    .mockReturnValue({ value: off, get: () => false } as unknown as ReturnType<
      typeof experimentClient.getExperiment
    >);
  await open();
  expect(server.sent('GetLocalNewsFeed')).toEqual([]);
});
