import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { linking } from '../other-apps/linking';
import { pushNotifications } from '../other-apps/pushNotifications';

/** What a square in the outline of Home can show of a listing. */
export interface SplashListing {
  listingId: string;
  image: { url: string | null } | null;
}

const hide = (): void => {
  hideAsync().catch(() => undefined);
};

/** The native picture that covers the app while it starts. All calls are harmless at any time. */
export const splash = {
  keep: (): void => {
    preventAutoHideAsync().catch(() => undefined);
  },
  hide,
  /** Whether Home lies below, and not the page of a link or notification that has opened the app. */
  coversHome: async (): Promise<boolean> =>
    !pushNotifications.getLaunchNotification()?.url && !(await linking.getInitialUrl()),
  /** Shows the first listings before there is a Home, where that can be done. */
  showListings: undefined as ((listings: readonly SplashListing[]) => void) | undefined,
  /** Whether listings cover Home. */
  showsListings: (): boolean => false,
  /**
   * The app is ready, and opens a listing that has been pressed. Others stay in sight until Home has drawn them itself.
   */
  handOver: (_open: (path: string) => void): void => hide(),
};
