import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { USERS_FOLLOWERS, USERS_FOLLOWING } from '@/graphql/generated/follows';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { FeedRoute } from '@/navigation/routes/search';
import { FollowingFollowersScreen } from './FollowingFollowersScreen';

const open = (userId: string, facebookId: string | null = null) =>
  openScreen(FollowingFollowersScreen, {
    route: LDNavigableRoute.FollowingFollowers,
    params: { userId, userName: 'Ann', selectedTabProp: 'Following' },
    user: { id: 7, account: { facebookId } },
    leadsTo: [FeedRoute.FollowedSellers],
  });

const follow = (...names: string[]) =>
  server.answer(USERS_FOLLOWING, {
    userFollowingsPaged: {
      relationships: names.map((name, index) => ({ followsUser: { userId: index + 1, name } })),
      nextPageCursor: null,
    },
  });

beforeEach(() =>
  server.answer(USERS_FOLLOWERS, { userFollowersPaged: { relationships: [], nextPageCursor: null } }),
);

test('leads to what the people sell whom one follows', async () => {
  follow('Tara Singh');
  await open('7');
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name: 'See what they’re selling' }));
  expect(await screen.findByText(/^\/followed-sellers-feed-screen/)).toBeOnTheScreen();
});

test.each([
  ['their own list', '7', null, true],
  ['their own list, with Facebook connected', '7', '12', false],
  ['somebody else’s', '8', null, false],
])('on %s people are offered to connect Facebook or not', async (_, userId, facebookId, isOffered) => {
  follow();
  await open(userId, facebookId);
  expect(await screen.findByText(/ot following anyone yet/)).toBeOnTheScreen();
  expect(screen.queryAllByTestId('following-connect-facebook')).toHaveLength(isOffered ? 1 : 0);
});
