import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { appState } from '../device/appState';
import { OS } from '../device/os';

export interface BrowserTabOptions {
  toolbarColor?: string;
  controlsColor?: string;
}

/** A page in the phone's own browser, drawn over the app. */
export const browserTab = {
  isAvailable: async (): Promise<boolean> => true,
  /** Settles when the person has closed the page; rejects when it could not open. */
  open: async (url: string, { toolbarColor, controlsColor }: BrowserTabOptions = {}): Promise<void> => {
    // Android answers as soon as the page is open; the person is back when the app is active again.
    let stop = () => {};
    const returned = new Promise<void>((resolve) => {
      stop = appState.onForeground(resolve);
    });
    try {
      await openBrowserAsync(url, {
        toolbarColor,
        controlsColor,
        secondaryToolbarColor: controlsColor,
        enableBarCollapsing: true,
        presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      });
      if (OS === 'android') await returned;
    } finally {
      stop();
    }
  },
  /** Closes the page from here; only iOS can. */
  close: async (): Promise<void> => {
    if (OS === 'ios') await dismissBrowser();
  },
};
