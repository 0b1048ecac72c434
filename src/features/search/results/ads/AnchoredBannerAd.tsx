import { Suspense, useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsContentType, LDAdScreenName, LDAnalyticsAds } from '@/analytics/LDAnalyticsAds';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useGetAnchorIndex } from '@/domain/feed/useGetAnchorIndex';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { lazyPart } from '@/kit/core/lazyPart';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const LDGoogleAd = lazyPart(() =>
  import('@/domain/ads/display/LDGoogleAd').then((module) => module.LDGoogleAd),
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
      <Box cx={styles.ad}>
        <Suspense>
          <LDGoogleAd source={ad} feedIndex={0} anchoredBannerEnabled onMissing={() => setIsVisible(false)} />
        </Suspense>
      </Box>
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
  /** Close button: it stands beside the ad, whose own buttons reach to its edge. */
  root: { flexDirection: 'row', height: spacing(6.5), margin: spacing(0, 0, 0.5, 0.5) },
  ad: { flex: 1 },
  /** Narrow enough to leave 320 points, a banner's width, on small phones too. */
  close: { width: 36 },
}));
