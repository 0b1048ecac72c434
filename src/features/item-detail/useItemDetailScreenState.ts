import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { useNavigateToInterstitialAd } from '@/domain/ads/interstitial/useNavigateToInterstitialAd';
import { AdPlacementTypes } from '@/domain/ads/modules/adModules';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FeedRoute } from '@/navigation/routes/search';
import { useItemDetailData } from './ItemDetailDataContext';
import { useItemDetailAnalytics } from './useItemDetailAnalytics';

/** Feeds from which people look at one item after another. */
const feeds: readonly string[] = [LDSearchScreenName.Browse, FeedRoute.SearchFeed];

/** The way back from the item's page. */
export function useItemDetailScreenState() {
  const { logBackClick } = useItemDetailAnalytics();
  const { originScreenName = '' } = useItemDetailData().screenParams;
  useNavigateToInterstitialAd(
    AdPlacementTypes.InterstitialIDBB,
    feeds.includes(originScreenName),
    originScreenName,
  );
  return {
    handleBackButtonClick: () => {
      logBackClick();
      LDNavigation.goBack();
    },
  };
}
