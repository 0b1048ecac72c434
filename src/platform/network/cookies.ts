import CookieManager from '@preeternal/react-native-cookie-manager';
import { OS } from '../device/os';

export interface Cookie {
  name: string;
  value: string;
  /** ISO text; without it the cookie ends with the run of the app. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

/** The cookies of the app's web views. Every operation rejects when it failed. */
export const cookies = {
  set: async (url: string, cookie: Cookie): Promise<void> => {
    await CookieManager.set(url, { path: '/', ...cookie });
  },
  /** Takes the text of a "set-cookie" header as if the page had answered it. */
  setFromResponse: async (url: string, header: string): Promise<void> => {
    await CookieManager.setFromResponse(url, header);
  },
  remove: async (url: string, name: string): Promise<void> => {
    // Web views of iPhones have a store of their own, and write back what is left in it.
    if (OS === 'ios') await CookieManager.clearByName(url, name, { iosCookieStore: 'webKit' });
    // Old web views of Android can't look a cookie up, and some phones never get newer ones. There an expired cookie takes
    // the place of the app's own.
    await CookieManager.clearByName(url, name).catch(() =>
      CookieManager.set(url, { name, value: '', path: '/', maxAge: 0 }),
    );
  },
};
