import { getWebsiteUrl } from '@/config/environment';
import { useFeatureGate } from '@/config/experiments/useExperiment';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { AutosRoute } from '@/navigation/routes/itemDetail';
import type { ParamsOf } from '@/navigation/routes/route';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { loadEnvironment } from '@/state/environment';

const { AutosStartVerifiedCheckout, AutosVerifiedCheckout } = AutosRoute;

const ABOUT_PATH = '/autos/verified-checkout';

interface CheckoutOpening {
  /** Replaces the calling screen, unless that has been left in the meantime. */
  replace?: boolean;
  screenParams: ParamsOf<typeof AutosVerifiedCheckout>;
}

/** Car checkout: leads to all that belongs to it. */
export function useAutosNavigation() {
  const { value: opensInBrowser } = useFeatureGate('autos_verified_checkout_in_app_browser');
  const { showInBrowser } = useInAppBrowser();
  const navigation = useStackNavigation();
  const closeScreen = useCloseScreen();

  return {
    navigateToStartVerifiedCheckoutScreen: (params: ParamsOf<typeof AutosStartVerifiedCheckout>) =>
      navigation.navigate(AutosStartVerifiedCheckout, params),

    async navigateToVerifiedCheckoutScreen({ replace = false, screenParams }: CheckoutOpening) {
      if (replace && !navigation.isFocused()) return;
      if (opensInBrowser) {
        await showInBrowser(screenParams.landingUrl);
        if (replace) closeScreen();
      } else if (replace) {
        navigation.replace(AutosVerifiedCheckout, screenParams);
      } else {
        navigation.navigate(AutosVerifiedCheckout, screenParams);
      }
    },

    navigateToVerifiedCheckoutAboutPage: () => showInBrowser(getWebsiteUrl(loadEnvironment()) + ABOUT_PATH),
  };
}
