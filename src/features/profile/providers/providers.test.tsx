import { act, fireEvent, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { FetchPublicProfileInventoryListingsDocument } from '@/graphql/generated/profile';
import { PUBLIC_PROFILE_QUERY } from '@/graphql/generated/profiles';
import { PublicProfileContext, PublicProfileProvider } from './PublicProfileProvider';
import { PublicProfileScreen } from './PublicProfileScreen';
import { UserListingsContext, UserListingsProvider } from './UserListingsProvider';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

function Profile() {
  const { data, error, loading, refetching, refetch } = use(PublicProfileContext);
  const state = (refetching && 'refetching') || (loading && 'loading') || (error && 'failed') || 'idle';
  return <Text onPress={refetch}>{`${state} ${data?.publicProfile?.name}`}</Text>;
}

const openProfile = (userId: string | number) =>
  openScreen(() => (
    <PublicProfileProvider userId={userId}>
      <Profile />
    </PublicProfileProvider>
  ));

test('the profile is published, and each reload shows', async () => {
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: { userId: 9, name: 'Ada' } });
  await openProfile('9');
  expect(await screen.findByText('idle Ada')).toBeOnTheScreen();
  let arrive = () => {};
  server.answer(
    PUBLIC_PROFILE_QUERY,
    () =>
      new Promise((resolve) => {
        arrive = () => resolve({ publicProfile: { userId: 9, name: 'Ada L.' } });
      }),
  );
  fireEvent.press(screen.getByText('idle Ada'));
  expect(await screen.findByText(/^refetching/)).toBeOnTheScreen();
  arrive();
  expect(await screen.findByText('idle Ada L.')).toBeOnTheScreen();
  server.answer(PUBLIC_PROFILE_QUERY, () => refusal('BROKEN'));
  fireEvent.press(screen.getByText('idle Ada L.'));
  expect(await screen.findByText(/^failed/)).toBeOnTheScreen();
});

test.each([0, 'ada'])('nobody has the id %p', async (userId) => {
  await openProfile(userId);
  fireEvent.press(screen.getByText('idle undefined'));
  await settle();
  expect(server.sent('PublicProfile')).toEqual([]);
});

function Listings() {
  const { data, fetchUserListings } = use(UserListingsContext);
  const titles = data?.userListings?.listings?.map((listing) => listing?.title).join();
  return <Text onPress={fetchUserListings}>{`Listings: ${titles}`}</Text>;
}

test('listings come page by page, one request at a time, and a failed page can be asked for again', async () => {
  const page = (title: string, pageCursor: string | null) => ({
    userListings: { listings: [{ id: title, listingId: `l-${title}`, title }], pageCursor },
  });
  server.answer(FetchPublicProfileInventoryListingsDocument, page('Lamp', '2'));
  await openScreen(() => (
    <UserListingsProvider userId="9">
      <Listings />
    </UserListingsProvider>
  ));
  const fetch = () => fireEvent.press(screen.getByText(/^Listings/));
  const asked = () =>
    server.sent('FetchPublicProfileInventoryListings').map(({ variables }) => variables?.pageCursor);
  expect(asked()).toEqual([]);
  fetch();
  fetch();
  expect(await screen.findByText('Listings: Lamp')).toBeOnTheScreen();
  expect(asked()).toEqual([undefined]);

  server.answer(FetchPublicProfileInventoryListingsDocument, () => refusal('BROKEN'));
  fetch();
  await settle();
  server.answer(FetchPublicProfileInventoryListingsDocument, page('Vase', null));
  fetch();
  expect(await screen.findByText('Listings: Lamp,Vase')).toBeOnTheScreen();
  fetch();
  await settle();
  expect(asked()).toEqual([undefined, '2', '2']);
});

test('the newer page asks for its person, and leads back', async () => {
  server.answer(PUBLIC_PROFILE_QUERY, { publicProfile: { userId: 9 } });
  await openScreen(PublicProfileScreen, { params: { userId: '9' } });
  expect(screen.getByText('Public profile page')).toBeOnTheScreen();
  await settle();
  expect(server.sent('PublicProfile').map(({ variables }) => variables.userId)).toEqual([9]);
  await routerIsFree();
  fireEvent.press(screen.getByTestId('PublicProfile.goBack'));
  expect(await screen.findByText(/^Home/)).toBeVisible();
});
