import { useBeaconProcessUrl } from '@/analytics/useBeaconProcessUrl';
import { useCallPhoneNumber } from '@/frame/useCallPhoneNumber';
import { AdCallToActionType } from '@/graphql/generated/schema';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { LDNavigation } from '@/navigation/LDNavigation';
import { secureAddress } from '@/navigation/links/secureAddress';
import { isOwnHost } from '@/navigation/links/webAddresses';
import { getHostName } from '@/navigation/url/domains';

interface AdAction {
  type: string | null | undefined;
  /** A phone number, an address, or a path of the app. */
  target: string | null | undefined;
  businessName: string | null | undefined;
}

const APP_LINK = 'rivurederu://';

function isOwnLink(target: string) {
  const hostname = getHostName(target);
  return target.startsWith(APP_LINK) || (hostname !== '' && isOwnHost(hostname));
}

/** Does what a business wants its ad to do: call, open a screen of the app, or show a page of the business. */
export function useAdAction() {
  const { showCallDialog } = useCallPhoneNumber();
  const { showInBrowser } = useInAppBrowser();
  const processUrl = useBeaconProcessUrl();

  return async ({ type, target, businessName }: AdAction) => {
    if (!target) return;
    if (type === AdCallToActionType.CallNow) return showCallDialog(target);
    if (type === AdCallToActionType.LearnMore || isOwnLink(target)) {
      // Targets that no screen shows are pages, opened under the name of the business.
      const uri = secureAddress(target);
      processUrl(target);
      const page = { ...(uri && { source: { uri } }), title: businessName ?? undefined };
      return LDNavigation.navigateToActionPath(target, { webViewFallbackProps: page });
    }
    const page = secureAddress(target);
    if (page) await showInBrowser(page);
  };
}
