import { Linking } from 'react-native';
import { openSettings } from 'react-native-permissions';

/** What other apps and the system do with an address, and the addresses that open this app. */
export const linking = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  /** Rejects when no app takes the address. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** The address that started the app, or null. */
  getInitialUrl: (): Promise<string | null> => Linking.getInitialURL(),
  /** Addresses that arrive while the app runs. */
  onUrl: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openAppSettings: (): Promise<void> => openSettings('application'),
  openNotificationSettings: (): Promise<void> => openSettings('notifications'),
};
