import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getAuthHeaders } from '../headers/requestHeaders';
import { login, logout, refreshTokens, selectAuthTokens, setUser } from '../slices/auth';
import { LocalNewsVotingActions, selectLocalNews, updateLocalNewsVoting } from '../slices/localNews';
import { saveDraftMessage, selectDraftMessages } from '../slices/messages';
import { selectServicePostDraft, setServicePostDraft } from '../slices/servicePosting';
import { store } from '../store';
import { acceptRefreshedTokens } from './acceptRefreshedTokens';
import { useAuthUserId, useIsLoggedIn } from './session';
import { useAuthUserLoggedInEffect, useAuthUserLoggedOutEffect } from './sessionChanges';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const first = { jwtToken: 'first.jwt', refreshToken: 'first.refresh' };
const second = { jwtToken: 'second.jwt', refreshToken: 'second.refresh' };

beforeEach(() => {
  store.dispatch(logout());
});

test('is signed in with the tokens, before the user is known', () => {
  const { result } = renderHook(() => ({ isLoggedIn: useIsLoggedIn(), userId: useAuthUserId() }), {
    wrapper,
  });
  act(() => void store.dispatch(login(first)));
  expect(result.current).toEqual({ isLoggedIn: true, userId: undefined });
  act(() => void store.dispatch(setUser({ id: '7' })));
  expect(result.current).toEqual({ isLoggedIn: true, userId: '7' });
  act(() => void store.dispatch(logout()));
  expect(result.current).toEqual({ isLoggedIn: false, userId: undefined });
});

test('tells of each log-in and log-out once, and requests sent from there are up to date', () => {
  const calls: string[] = [];
  const { unmount } = renderHook(
    () => {
      useAuthUserLoggedInEffect(() => calls.push(`in ${getAuthHeaders().Authorization}`));
      useAuthUserLoggedOutEffect(() => calls.push(`out ${getAuthHeaders().Authorization}`));
    },
    { wrapper },
  );
  act(() => {
    store.dispatch(login(first));
    store.dispatch(refreshTokens(second));
    store.dispatch(logout());
  });
  unmount();
  store.dispatch(login(first));
  expect(calls).toEqual(['in Bearer first.jwt', 'out undefined']);
});

test('refreshed tokens count only for the session that asked for them', () => {
  store.dispatch(login(first));
  expect(acceptRefreshedTokens(first, { ...first, jwtToken: 'renewed.jwt' })).toBe(true);
  expect(selectAuthTokens(store.getState()).jwtToken).toBe('renewed.jwt');

  store.dispatch(logout());
  expect(acceptRefreshedTokens(first, first)).toBe(false);
  expect(selectAuthTokens(store.getState())).toEqual({});

  store.dispatch(login(second));
  expect(acceptRefreshedTokens(first, first)).toBe(false);
  expect(selectAuthTokens(store.getState())).toEqual(second);
});

test('drafts and votes go with the session', () => {
  store.dispatch(login(first));
  store.dispatch(saveDraftMessage({ discussionId: '1', value: 'Is it still there?' }));
  store.dispatch(setServicePostDraft({ title: 'Gardening', profilePhoto: 'photo' }, '7'));
  store.dispatch(updateLocalNewsVoting({ newsId: '3', votingAction: LocalNewsVotingActions.AddUpVote }));
  expect(selectServicePostDraft(store.getState(), '7')).toEqual({ title: 'Gardening' });
  expect(selectServicePostDraft(store.getState(), '8')).toBeUndefined();

  store.dispatch(logout());
  expect(selectDraftMessages(store.getState())).toEqual({});
  expect(selectServicePostDraft(store.getState(), '7')).toBeUndefined();
  expect(selectLocalNews(store.getState()).votes).toEqual({});
});
