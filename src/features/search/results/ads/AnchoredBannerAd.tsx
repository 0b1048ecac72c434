import { lazy, Suspense, useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsContentType, LDAdScreenName, LDAnalyticsAds } from '@/analytics/LDAnalyticsAds';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useGetAnchorIndex } from '@/domain/feed/useGetAnchorIndex';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const LDGoogleAd = lazy(() =>
  import('@/domain/ads/display/LDGoogleAd').then((module) => ({ default: module.LDGoogleAd })),
);

/** The ad that a search wants to stay above its results. Once closed it stays away from this screen. */
export function AnchoredBannerAd({ testId }: { testId: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { feedTiles } = useProvideFeed();
  const [isVisible, setIsVisible] = useState(true);
  const index = useGetAnchorIndex(feedTiles);
  const tile = feedTiles.find((_, place) => place === index);
  if (!tile || !('googleDisplayAd' in tile) || !tile.googleDisplayAd || !isVisible) return null;
  const ad = tile.googleDisplayAd;

  const close = () => {
    setIsVisible(false);
    LDAnalyticsAds.trackTile({
      actionType: AnalyticsActionType.Close,
      elementType: AnalyticsElementType.Banner,
      screenName: LDAdScreenName.Search,
      adNetwork: ad.adNetwork,
      adId: ad.ldAdId,
      adRequestId: ad.adRequestId,
      experimentId: ad.adExperimentId,
      searchId: ad.searchId,
      feedIndex: 0,
      contentType: AnalyticsContentType.Ad,
      searchQuery: ad.searchQuery ?? '',
    });
  };
  return (
    <Box cx={styles.root} testId={testId}>
      <Suspense>
        <LDGoogleAd source={ad} feedIndex={0} anchoredBannerEnabled />
      </Suspense>
      <IconButton
        aria-label={formatMessage(commonActions.close)}
        onClick={close}
        cx={styles.close}
        testId={`${testId}CloseButton`}
      >
        <CloseOutlined fontSize="small" />
      </IconButton>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { height: spacing(6.5), margin: spacing(0, 0.5, 0.5) },
  close: { position: 'absolute', top: 0, right: 0 },
}));
