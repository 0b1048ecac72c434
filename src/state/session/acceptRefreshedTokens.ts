import { createOtherTabs } from '@/platform/device/otherTabs';
import { type AuthTokens, refreshTokens, selectAuthTokens } from '../slices/auth';
import { store } from '../store';
import { readJwtClaims } from './readJwtClaims';

type Renewal = { from: AuthTokens; to: AuthTokens };

/** A duplicated tab holds the same session, and a refresh token is good for one use. */
const otherTabs = createOtherTabs<Renewal>('renewed session');

let latest: Renewal | undefined;

function accept(renewal: Renewal): boolean {
  if (selectAuthTokens(store.getState()).refreshToken !== renewal.from.refreshToken) return false;
  latest = renewal;
  store.dispatch(refreshTokens(renewal.to));
  return true;
}

otherTabs.onNews(accept);

/** A tab that slept or was closed has missed the news, and may hold tokens that are used up. */
const doubtfulTabs = createOtherTabs<AuthTokens>('doubtful session');

const issued = ({ jwtToken }: AuthTokens) => readJwtClaims(jwtToken).iat ?? 0;

doubtfulTabs.onNews((theirs) => {
  const held = selectAuthTokens(store.getState());
  if (held.djangoToken !== theirs.djangoToken || issued(held) <= issued(theirs)) return;
  otherTabs.tell({ from: theirs, to: held });
});

/** Comes before each renewal: a refresh token that comes back too late ends the session in all tabs. */
export async function askForNewerTokens(): Promise<void> {
  doubtfulTabs.tell(selectAuthTokens(store.getState()));
  await doubtfulTabs.answers();
}

/**
 * Keeps refreshed tokens unless the session they were asked for is over: a late answer would sign somebody in again
 * after their log-out, or replace the next user's session. Tells whether they count.
 */
export function acceptRefreshedTokens(from: AuthTokens, to: AuthTokens): boolean {
  const isAccepted = accept({ from, to });
  if (isAccepted) otherTabs.tell({ from, to });
  return isAccepted;
}

/** The held JWT, if it has taken the place of that one in the same session. */
export function findNewerJwt(jwtToken: string): string | undefined {
  const isReplaced = latest?.from.jwtToken === jwtToken;
  const held = selectAuthTokens(store.getState()).jwtToken;
  return isReplaced && latest?.to.jwtToken === held ? held : undefined;
}
