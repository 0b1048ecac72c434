import { BusinessPortalRoute } from '@/navigation/routes/account';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { useWebsiteUrl } from '@/state/environment';

const PORTAL_PATH = '/business/selling/promotions';

/** Business portal: the pages of the website where businesses promote what they sell. */
export function useBusinessPortalNavigation() {
  const navigation = useStackNavigation();
  const websiteUrl = useWebsiteUrl();
  const { navigateToWebView } = useWebViewNavigation();
  return {
    navigateToBusinessPortalLandingPage: () =>
      navigation.navigate(BusinessPortalRoute.BusinessPortalLandingPage),
    navigateToBusinessPortal: (options?: { replace?: boolean }) =>
      navigateToWebView({ url: websiteUrl + PORTAL_PATH }, options),
  };
}
