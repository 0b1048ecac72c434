import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The native picture that covers the app while it starts. Both calls are harmless at any time. */
export const splash = {
  keep: (): void => {
    preventAutoHideAsync().catch(() => undefined);
  },
  hide: (): void => {
    hideAsync().catch(() => undefined);
  },
};
