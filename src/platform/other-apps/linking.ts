import { Linking } from 'react-native';
import { openSettings } from 'react-native-permissions';
import { OS } from '../device/os';
import { permissionService } from '../permissions/permissionService';

/**
 * Whether the link that started the app is done with. An iPhone can close the window of an app in the background and draw
 * the running app anew later: its link would open the same page again then. Android forgets a link by itself.
 */
let isLaunchOver = false;

/** What other apps and the system do with an address, and the addresses that open this app. */
export const linking = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  /** Rejects when no app takes the address. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** The address that started the app, or null. */
  getInitialUrl: async (): Promise<string | null> =>
    isLaunchOver ? null : ((await Linking.getInitialURL()) ?? null),
  /** Addresses that arrive while the app runs. */
  onUrl: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => {
      isLaunchOver = OS === 'ios';
      subscription.remove();
    };
  },
  openAppSettings: (): Promise<void> => openSettings('application'),
  /**
   * Opens the settings only if the phone no longer asks. Android doesn't tell whether it would: a person who has never
   * been asked would have to find the switch there.
   */
  openNotificationSettings: async (): Promise<void> => {
    await permissionService.requestNotifications().catch(() => undefined);
    if (!permissionService.hasAsked()) await openSettings('notifications');
  },
};
