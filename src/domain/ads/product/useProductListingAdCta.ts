import { useScreen } from '@/kit/native/LDScreenProvider';
import type { AdClickPayload } from '../tracking/adTracking';
import type { ProductAd, ProductAdTile } from './productAd';
import { useOpenShopPage } from './useOpenShopPage';

export interface ProductAdPlace {
  tile: ProductAdTile;
  feedIndex: number;
  /** Reports a press to the analytics of the list around the ad. */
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
  const openShopPage = useOpenShopPage();
  const payload: AdClickPayload = {
    trackableAd: { ...bingAd, tileType: bingAd?.adTileType },
    screenName,
    feedIndex,
    onClickLog: onClick,
  };

  return { payload, navigateToPLA: () => void openShopPage(bingAd, payload) };
}
