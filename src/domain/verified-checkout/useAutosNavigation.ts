import { getWebsiteUrl } from '@/config/environment';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { loadEnvironment } from '@/state/environment';

const ABOUT_PATH = '/autos/verified-checkout';

/** Leads to all that belongs to the checkout of a car. */
export function useAutosNavigation() {
  const { showInBrowser } = useInAppBrowser();
  return {
    navigateToVerifiedCheckoutAboutPage: () => showInBrowser(getWebsiteUrl(loadEnvironment()) + ABOUT_PATH),
  };
}
