import { Linking } from 'react-native';
import { openSettings } from 'react-native-permissions';
import { OS } from '../device/os';
import { permissionService } from '../permissions/permissionService';

/**
 * The link that the app was last drawn anew for, once it was. An iPhone can close the window of an app in the
 * background and draw the running app anew later, but goes on telling the link that started it.
 */
let reopening: { link: string | null } | undefined;

/** What other apps and the system do with an address, and the addresses that open this app. */
export const linking = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  /** Rejects when no app takes the address. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** The address that started the app, or null. */
  getInitialUrl: async (): Promise<string | null> =>
    reopening ? reopening.link : ((await Linking.getInitialURL()) ?? null),
  /** Says that the running app is drawn anew, and by which link. Android tells the newest link by itself. */
  noteReopening: (link: unknown): void => {
    if (OS === 'ios') reopening = { link: typeof link === 'string' ? link : null };
  },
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
