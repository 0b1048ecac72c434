import { Linking } from 'react-native';
import { openSettings } from 'react-native-permissions';
import { permissionService } from '../permissions/permissionService';

/** What other apps and the system do with an address, and the addresses that open this app. */
export const linking = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  /** Rejects when no app takes the address. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** The address that started the app, or null. */
  getInitialUrl: async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null,
  /** Addresses that arrive while the app runs. */
  onUrl: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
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
