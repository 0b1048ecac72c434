import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { browserTab } from '@/platform/other-apps/browserTab';
import { useTheme } from './theme/useTheme';

/** Opens pages of others over the app, in its colours and without its session. */
export function useInAppBrowser() {
  const { rorazodOrura, alwaysDark } = useTheme().palette.common;
  return {
    /** Settles when the page has been closed, and at once if it can't be opened. Never rejects. */
    async showInBrowser(url: string) {
      try {
        if (!(await browserTab.isAvailable())) return;
        await browserTab.open(url, { toolbarColor: rorazodOrura, controlsColor: alwaysDark });
      } catch (error) {
        LdAnalyticsDebug.logError(error, 'Failed to open a page in the browser');
      }
    },
  };
}
