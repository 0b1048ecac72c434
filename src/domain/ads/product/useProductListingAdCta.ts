import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { secureAddress } from '@/navigation/links/secureAddress';
import { OpenURL } from '@/navigation/OpenURL';
import type { AdClickPayload } from '../tracking/adTracking';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';
import type { ProductAd, ProductAdTile } from './productAd';

export interface ProductAdPlace {
  tile: ProductAdTile;
  feedIndex: number;
  /** The analytics of the list around the ad. */
  onClick?: () => void;
}

/** What each way to a shop's page is given. */
export interface ProductAdVariantProps {
  ad: ProductAd;
  isShelfAd: boolean;
  payload: AdClickPayload;
  navigateToPLA: () => void;
  testId: string;
}

/** Reports a press on a product, and opens the page of its shop. */
export function useProductListingAdCta({ tile: { bingAd }, feedIndex, onClick }: ProductAdPlace) {
  const { screenName } = useScreen();
  const { showInBrowser } = useInAppBrowser();
  const { handleAdClickTracking, handleInAppClickReturnUrl } = useAdImpressionHandlers();
  const payload: AdClickPayload = {
    trackableAd: { ...bingAd, tileType: bingAd?.adTileType },
    screenName,
    feedIndex,
    onClickLog: onClick,
  };

  async function navigateToPLA() {
    handleAdClickTracking(payload);
    const page = secureAddress(bingAd?.contentUrl);
    if (!page) return;
    if (bingAd?.deepLinkEnabled) return OpenURL.openInExternalBrowser(page);
    await showInBrowser(page);
    handleInAppClickReturnUrl(payload.trackableAd);
  }
  return { payload, navigateToPLA: () => void navigateToPLA() };
}
