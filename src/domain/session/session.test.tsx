import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createClient } from '@/data/createClient';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { unsentPhotoDirectoryOf } from '@/domain/chat/unsentPhotoDirectoryOf';
import { getListingPreferences, saveListingPreferences } from '@/domain/selling/draft/listingPreferences';
import { allPhotoDirectoriesOf } from '@/domain/selling/draft/photoDirectory';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { CoreRoute } from '@/navigation/routes/core';
import { cookies } from '@/platform/network/cookies';
import { network } from '@/platform/network/network';
import { photoFiles } from '@/platform/photos/photoFiles';
import { asyncStore } from '@/platform/storage/asyncStore';
import { login, logout, refreshTokens, selectAuthTokens, selectUserId } from '@/state/slices/auth';
import { addNetworkRequest } from '@/state/slices/network';
import { store } from '@/state/store';
import { DEFAULT_DRAFT } from '../selling/draft/ListingDraft';
import { storedPostOf } from '../selling/draft/storedPost';
import { AuthUserProvider } from './AuthUserProvider';
import { useAuth } from './useAuth';
import { useCurrentUser } from './useCurrentUser';

const tokens = { jwtToken: 'jwt', refreshToken: 'refresh', djangoToken: 'django' };
const ann = { __typename: 'User', id: 1, profile: null, account: null, userCapabilities: null };

const Stack = createStackNavigator();

let auth: ReturnType<typeof useAuth>;

function Session() {
  auth = useAuth();
  const { user, loading, errorLoadingUser } = useCurrentUser();
  const state = user ? `User ${user.id}` : errorLoadingUser?.message;
  return <Text>{loading ? 'Loading' : (state ?? 'Nobody')}</Text>;
}

const Page = () => null;

let server: ReturnType<typeof installFakeServer>;
let client: ApolloClient;

async function start() {
  client = createClient({ openScreen: async () => {}, onForbidden: () => {} });
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <AuthUserProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name={CoreRoute.RootBottomTab} component={Page} />
              <Stack.Screen name="/session-ended" component={Page} />
            </Stack.Navigator>
          </NavigationContainer>
          <Session />
        </AuthUserProvider>
      </ApolloProvider>
    </Provider>,
  );
  await act(async () => {});
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(logout());
  server = installFakeServer();
  server.handlers.GetAuthUser = ({ headers }) =>
    headers.authorization ? { data: { me: ann } } : refusal('UNAUTHENTICATED');
});

afterEach(async () => {
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

describe('signing in', () => {
  test('counts for the next request, before the user is known', async () => {
    await start();
    expect(screen.getByText('Nobody')).toBeOnTheScreen();
    expect(server.requests).toEqual([]);
    await act(() => auth.handleSuccessfulAuth(tokens));
    expect(auth.isAuthed).toBe(true);
    await screen.findByText('User 1');
    expect(server.sent('GetAuthUser')[0]?.headers.authorization).toBe('Bearer jwt');
    expect(selectUserId(store.getState())).toBe('1');
  });

  test.each([undefined, null, { ...tokens, djangoToken: null }])(
    'takes no half session: %o',
    async (result) => {
      await start();
      await expect(auth.handleSuccessfulAuth(result)).rejects.toThrow();
      expect(selectAuthTokens(store.getState())).toEqual({});
    },
  );
});

describe('the user', () => {
  test('who could not be loaded is once the phone is back online', async () => {
    const answer = server.handlers.GetAuthUser;
    server.handlers.GetAuthUser = () => refusal(403, 'Not now');
    store.dispatch(login(tokens));
    await start();
    await screen.findByText('Not now');
    server.handlers.GetAuthUser = answer ?? (() => ({}));
    act(() => network.pretendOffline(true));
    expect(server.sent('GetAuthUser')).toHaveLength(1);
    act(() => network.pretendOffline(false));
    await screen.findByText('User 1');
  });

  test('who could not be loaded is once the server can be reached again', async () => {
    const answer = server.handlers.GetAuthUser;
    delete server.handlers.GetAuthUser;
    store.dispatch(login(tokens));
    await start();
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.getByText('Network request failed')).toBeOnTheScreen();
    server.handlers.GetAuthUser = answer ?? (() => ({}));
    act(() => void store.dispatch(addNetworkRequest({ status: 'success' })));
    await screen.findByText('User 1');
  });

  test('who belongs to nobody is an error and no endless wait', async () => {
    server.handlers.GetAuthUser = () => ({ data: { me: null } });
    store.dispatch(login(tokens));
    await start();
    await screen.findByText('Nobody belongs to the session');
  });

  test('is loaded again for a renewed session', async () => {
    store.dispatch(login(tokens));
    await start();
    await screen.findByText('User 1');
    expect(server.sent('GetAuthUser')).toHaveLength(1);
    server.handlers.GetAuthUser = () => ({ data: { me: { ...ann, id: 2 } } });
    act(() => void store.dispatch(refreshTokens({ ...tokens, jwtToken: 'new' })));
    await screen.findByText('User 2');
    expect(server.sent('GetAuthUser')).toHaveLength(2);
  });

  test('stays when a reload fails', async () => {
    store.dispatch(login(tokens));
    await start();
    await screen.findByText('User 1');
    server.handlers.GetAuthUser = () => refusal(403);
    await act(() => auth.refetchUser(AccountRefreshSource.UPDATE_NAME));
    expect(screen.getByText('User 1')).toBeOnTheScreen();
  });
});

test('whoever signs in next is never taken for the last one', async () => {
  store.dispatch(login(tokens));
  await start();
  await screen.findByText('User 1');
  act(() => void store.dispatch(logout()));
  await act(() => client.resetStore());
  await screen.findByText('Nobody');
  server.handlers.GetAuthUser = () => refusal(403, 'Not now');
  act(() => void store.dispatch(login({ ...tokens, jwtToken: 'next' })));
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await screen.findByText('Not now');
  expect(selectUserId(store.getState())).toBeUndefined();
});

describe('logging out', () => {
  beforeEach(async () => {
    jest.spyOn(cookies, 'remove').mockResolvedValue(undefined);
    await asyncStore.setItem('draft', 'secret');
    store.dispatch(login(tokens));
    await start();
    await screen.findByText('User 1');
    act(() => navigationRef.navigate('/session-ended'));
  });

  const expectSignedOut = async () => {
    await screen.findByText('Nobody');
    expect(auth.isAuthed).toBe(false);
    expect(navigationRef.getCurrentRoute()?.name).toBe(CoreRoute.RootBottomTab);
  };

  test('leaves nothing behind but other people’s posts, and ends on Home', async () => {
    const post = { ...DEFAULT_DRAFT, postSessionId: '' };
    for (const userId of ['1', '2']) await storedPostOf(userId).setItem(post);
    server.handlers.Logout = () => ({ data: { logout: true } });
    const removeAll = jest.spyOn(photoFiles, 'removeAll').mockResolvedValue();
    saveListingPreferences({ location: { zipcode: '62704' } });
    await act(() => auth.handleLogout());
    await expectSignedOut();
    expect(await asyncStore.getItem('draft')).toBeNull();
    expect(await storedPostOf('1').getItem()).toBeUndefined();
    expect(await storedPostOf('2').getItem()).toEqual(post);
    expect(getListingPreferences()).toBeUndefined();
    expect(removeAll.mock.calls.flat()).toEqual([...allPhotoDirectoriesOf('1'), unsentPhotoDirectoryOf('1')]);
    expect(cookies.remove).toHaveBeenCalledWith(expect.anything(), 'jwt_token');
  });

  test('works also when the server has ended the session, and when clearing up fails', async () => {
    server.handlers.Logout = () => refusal('UNAUTHENTICATED');
    server.handlers.JwtTokenRefresh = () => refusal('UNAUTHENTICATED');
    jest.spyOn(asyncStore, 'getAllKeys').mockRejectedValueOnce(new Error('Full'));
    await act(() => auth.handleLogout());
    await expectSignedOut();
  });

  test('doesn’t wait for the clearing up: Home must not ask with a session that has ended', async () => {
    server.handlers.Logout = () => ({ data: { logout: true } });
    jest.mocked(cookies.remove).mockReturnValue(new Promise(() => {}));
    act(() => void auth.handleLogout());
    await waitFor(() => expect(auth.isAuthed).toBe(false));
  });

  test('changes nothing while the server cannot be reached', async () => {
    await act(() => expect(auth.handleLogout()).rejects.toThrow());
    expect(auth.isAuthed).toBe(true);
    expect(auth.loading).toBe(false);
    expect(navigationRef.getCurrentRoute()?.name).toBe('/session-ended');
    expect(await asyncStore.getItem('draft')).toBe('secret');
  });
});
