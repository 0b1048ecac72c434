import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from 'expo-web-browser';
import { appState } from '../device/appState';
import { OS } from '../device/os';

export interface BrowserTabOptions {
  toolbarColor?: string;
  controlsColor?: string;
}

/** Android would hand pages of the marketplace's website to this app, which opens its links, unless a browser is named. */
const findBrowser = async () =>
  OS === 'android' ? (await getCustomTabsSupportingBrowsersAsync()).preferredBrowserPackage : undefined;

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
        browserPackage: await findBrowser(),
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
