import type { ApolloClient } from '@apollo/client';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import { getWebsiteUrl } from '@/config/environment';
import { clearLastFocusedSearchSessionId } from '@/config/headers/lastFocusedSearchSession';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { isForbidden, isUnauthorized } from '@/data/errors/refusals';
import { unsentPhotoDirectoryOf } from '@/domain/chat/unsentPhotoDirectoryOf';
import { clearListingPreferences } from '@/domain/selling/draft/listingPreferences';
import { allPhotoDirectoriesOf } from '@/domain/selling/draft/photoDirectory';
import { storedPostOf } from '@/domain/selling/draft/storedPost';
import { LogoutDocument } from '@/graphql/generated/session';
import { LDNavigation } from '@/navigation/LDNavigation';
import { cookies } from '@/platform/network/cookies';
import { loadEnvironment } from '@/state/environment';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { logout } from '@/state/slices/auth';
import { LDStorageControllerHelper } from '@/state/storage/LDStorageController';
import { store } from '@/state/store';

/** Unknown sessions have ended on the server already. */
async function endOnServer(client: ApolloClient) {
  try {
    await client.mutate({ mutation: LogoutDocument, fetchPolicy: 'no-cache' });
  } catch (error) {
    if (!isUnauthorized(error) && !isForbidden(error)) throw error;
  }
}

/**
 * At one stroke, and before anything else is waited for: guarded screens would ask for the sign-in, and Home for its
 * feed with a session that has ended. The client's cache, the realtime connection and the slices of the store follow
 * by themselves.
 */
const endOnDevice = (beforeLeaving?: () => void) =>
  new Promise<void>((resolve) => {
    LDNavigation.performWhenAvailable(() => {
      beforeLeaving?.();
      LDNavigation.resetToHome();
      store.dispatch(logout());
      clearLastFocusedSearchSessionId();
      resolve();
    });
  });

export interface EndSessionOptions {
  /** Leaving the server: the session ends here even without an answer, as the next server must not get it. */
  leavesServer?: boolean;
  /** For screens that keep people until then: they would keep them from Home, too. */
  beforeLeaving?: () => void;
}

/** Unfinished post and photos for messages, of this user only: another tab may be somebody else's. */
async function removeUnfinished(userId: string) {
  const { LDCameraRoll } = await import('@/domain/photos/LDCameraRoll');
  const directories = [...allPhotoDirectoriesOf(userId), unsentPhotoDirectoryOf(userId)];
  await Promise.all([storedPostOf(userId).removeItem(), ...directories.map(LDCameraRoll.deletePhotosAt)]);
}

/**
 * The one way out of a session: log-out, a refused renewal, a closed account, another environment. Rejects while the
 * server can't be reached, and nothing has changed then. Later steps can fail, but not keep anybody signed in.
 */
export async function endSession(
  client: ApolloClient,
  { leavesServer = false, beforeLeaving }: EndSessionOptions = {},
) {
  try {
    await endOnServer(client);
  } catch (error) {
    if (!leavesServer) throw error;
  }
  const userId = selectSessionUserId(store.getState());
  await endOnDevice(beforeLeaving);
  const leftovers = await Promise.allSettled([
    LDStorageControllerHelper.clearAllButWhitelist(),
    clearListingPreferences(),
    userId && removeUnfinished(userId),
    // Session cookie: pages of the website take it for the user's.
    cookies.remove(getWebsiteUrl(loadEnvironment()), 'jwt_token'),
  ]);
  for (const leftover of leftovers) {
    if (leftover.status === 'rejected') LdAnalyticsDebug.logError(leftover.reason, 'Leftovers of a session');
  }
  LdAnalyticsAuth.trackLogout();
}
