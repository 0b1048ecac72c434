import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { secureAddress } from '@/navigation/links/secureAddress';
import { OpenURL } from '@/navigation/OpenURL';
import type { AdClickPayload } from '../tracking/adTracking';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';

interface ProductPage {
  contentUrl?: string | null;
  /** Deep links: the shop has an app of its own for its page. */
  deepLinkEnabled?: boolean | null;
}

/** Reports a press on a product, and opens the page of its shop. */
export function useOpenShopPage() {
  const { showInBrowser } = useInAppBrowser();
  const { handleAdClickTracking, handleInAppClickReturnUrl } = useAdImpressionHandlers();

  return async (product: ProductPage | null | undefined, payload: AdClickPayload) => {
    handleAdClickTracking(payload);
    const page = secureAddress(product?.contentUrl);
    if (!page) return;
    if (product?.deepLinkEnabled) return OpenURL.openInExternalBrowser(page);
    await showInBrowser(page);
    handleInAppClickReturnUrl(payload.trackableAd);
  };
}
