import { type EventParams, logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import {
  AutosVerifiedCheckoutEventName,
  AutosVerifiedCheckoutElementName as Element,
} from './verifiedCheckoutNames';

const { Click, Show } = AnalyticsActionType;
const { Banner, Button, Link } = AnalyticsElementType;

/** Car checkout events. Without a name they carry that of the screen around. */
export function useAutosAnalytics({ screenName }: { screenName?: string } = {}) {
  const { name } = useScreen();

  const log = (
    element: Element,
    type: AnalyticsElementType,
    action: AnalyticsActionType,
    more?: EventParams,
  ) =>
    logEvent(AutosVerifiedCheckoutEventName.AutosVerifiedCheckout, {
      ...buildUIEventParams(screenName ?? name, element, type, action),
      ...more,
    });

  return {
    logVerifiedCheckoutBannerClick: (banner_cta_text: string, banner_text: string) =>
      log(Element.CaramelBanner, Button, Click, { banner_text, banner_cta_text }),
    logVerifiedCheckoutBannerShow: (banner_cta_text: string, banner_text: string) =>
      log(Element.CaramelBanner, Banner, Show, { banner_text, banner_cta_text }),
    logVerifiedCheckoutLandingPageButtonClick: (element: Element) => log(element, Button, Click),
    logVerifiedCheckoutLearnMoreClick: () => log(Element.CaramelLearnMore, Link, Click),
  };
}
