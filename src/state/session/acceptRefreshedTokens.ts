import { type AuthTokens, refreshTokens, selectAuthTokens } from '../slices/auth';
import { store } from '../store';

/**
 * Keeps refreshed tokens unless the session they were asked for is over: a late answer would sign somebody in
 * again after their log-out, or replace the next user's session. Tells whether they count.
 */
export function acceptRefreshedTokens(startedWith: AuthTokens, refreshed: AuthTokens): boolean {
  if (selectAuthTokens(store.getState()).refreshToken !== startedWith.refreshToken) return false;
  store.dispatch(refreshTokens(refreshed));
  return true;
}
