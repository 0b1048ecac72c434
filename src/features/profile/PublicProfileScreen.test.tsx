import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { UnblockUserDocument } from '@/graphql/generated/blocking';
import { FOLLOW_USER } from '@/graphql/generated/follows';
import {
  PUBLIC_PROFILE_QUERY,
  PUBLIC_PROFILE_USER_LISTINGS_QUERY,
  PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY,
} from '@/graphql/generated/profiles';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ProfileRoute } from '@/navigation/routes/people';
import { PublicProfileScreen } from './PublicProfileScreen';

const user = userEvent.setup();

const open = (params: object, options: Partial<Parameters<typeof openScreen>[1]> = {}) =>
  openScreen(PublicProfileScreen, { route: ProfileRoute.PublicProfile, params, ...options });

beforeEach(() => {
  server.answer(PUBLIC_PROFILE_USER_LISTINGS_QUERY, { userListings: { listings: [], pageCursor: null } });
  server.answer(PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY, { userRelationship: { blocked: false } });
});

test.each([
  [{ userId: '42' }, { userId: 42 }],
  [{ props: { userId: 42 }, userId: 7 }, { userId: 42 }],
  [{ userId: 'farmhouse-finds' }, { userId: 0, vanityUserId: 'farmhouse-finds' }],
  [{ userId: '105e0' }, { userId: 0, vanityUserId: '105e0' }],
  [{ userId: '0' }, undefined],
  [{}, undefined],
])('opened with %j it asks for %j', async (params, variables) => {
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: null });
  await open(params);
  expect(await screen.findByText('This profile isn’t available')).toBeOnTheScreen();
  expect(server.sent('PublicProfile').map((request) => request.variables)).toEqual(
    variables ? [variables] : [],
  );
});

test('shows people and businesses in their own ways, and closed accounts with a notice', async () => {
  const shop = {
    userId: 42,
    name: 'Bloom & Root',
    isBusinessAccount: true,
    bio: 'Plants',
    profileFeatures: { canViewProfileBio: true, canViewBusinessInfoInProfilePage: true },
    websiteLink: 'https://bloom.test',
  };
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: shop });
  const leadsTo = [LDNavigableRoute.ErrorDialog];
  await open({ userId: 42 }, { leadsTo });
  expect(await screen.findByText('https://bloom.test')).toBeOnTheScreen();

  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: { ...shop, notActive: true } });
  await open({ userId: 42 }, { leadsTo });
  expect(await screen.findByText(/^\/error-dialog .*User account disabled/)).toBeOnTheScreen();
  expect(screen.queryByText('https://bloom.test')).not.toBeOnTheScreen();
});

test('counts a follower as soon as the server has', async () => {
  server.answer(PUBLIC_PROFILE_QUERY, {
    publicProfile: { userId: 42, name: 'Ann', followers: 24, isFollowedByMe: false },
  });
  server.answer(FOLLOW_USER, { followUser: true });
  await open({ userId: 42 }, { user: {} });
  await user.press(await screen.findByRole('button', { name: 'Follow' }));
  expect(await screen.findByText('25')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Following', selected: true })).toBeOnTheScreen();
});

test('lets go of somebody who was blocked', async () => {
  let blocked = true;
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: { userId: 42, name: 'Ann' } });
  server.answer(PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY, () => ({ userRelationship: { blocked } }));
  server.answer(UnblockUserDocument, () => {
    blocked = false;
    return { unblockUser: true };
  });
  await open(
    { userId: 42 },
    { user: {}, screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen } },
  );
  await routerIsFree();
  await user.press(await screen.findByRole('button', { name: 'Unblock' }));
  expect(await screen.findByText('Unblock this user?')).toBeOnTheScreen();
  await user.press(screen.getByTestId('ucl.affirm-reject-dialog.affirm'));
  await waitFor(() => expect(server.sent('UnblockUser')).toHaveLength(1));
  expect(await screen.findByRole('button', { name: 'Follow' })).toBeOnTheScreen();
});
