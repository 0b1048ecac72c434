import { useReactiveVar } from '@apollo/client/react';
import { Suspense, useEffect, useEffectEvent, useState } from 'react';
import { AdTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { lazyPart } from '@/kit/core/lazyPart';
import { SkeletonBox } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDGoogleAdManager } from '@/platform/services/adManager';
import { NativeGoogleAd } from '@/platform/services/NativeGoogleAd';
import { adManagerVar } from '../manager/adState';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';
import { AdBox } from '../tracking/AdBox';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';
import { GestureAdWrapper } from './GestureAdWrapper';
import { GoogleErrorView } from './GoogleErrorView';
import { type GoogleAdEvents, useLoadedGoogleAd } from './useLoadedGoogleAd';

export interface LDGoogleAdProps extends GoogleAdEvents {
  source: GoogleDisplayAd;
  /** The ad's place in a list. */
  feedIndex?: number;
  /** Anchored ads stay above the results of a search while they are scrolled. */
  anchoredBannerEnabled?: boolean;
  /** Nothing will stand here: the ad hasn't come, and the marketplace has no picture of its own for the place. */
  onMissing?: () => void;
  testId?: string;
}

const LDGoogleAdCustomNative = lazyPart(() =>
  import('../direct/LDGoogleAdCustomNative').then((module) => module.LDGoogleAdCustomNative),
);

/** An ad of the ad networks. It fills the box around it, whose size is known before the ad is. */
export const LDGoogleAd = (props: LDGoogleAdProps) => (
  // Feed rows are recycled: the key has each ad ask for itself.
  <GoogleAd key={props.source.ldAdId} {...props} />
);

function GoogleAd({
  source,
  feedIndex,
  anchoredBannerEnabled = false,
  onMissing,
  testId,
  ...events
}: LDGoogleAdProps) {
  const styles = useStyles();
  const { screenName } = useScreen();
  const adManager = useReactiveVar(adManagerVar);
  const { handleAdClickTracking } = useAdImpressionHandlers();
  const [adaptiveWidth, setAdaptiveWidth] = useState<number>();
  const payload = {
    trackableAd: { ...source, tileType: AdTileType.GoogleDisplayTileAd },
    screenName,
    feedIndex,
    onImpressionError: events.onImpressionError,
  };
  const { loaded, hasFailed } = useLoadedGoogleAd(
    source,
    payload,
    { adaptiveWidth, anchoredBannerEnabled, feedIndex },
    adManager === 'configured' && adaptiveWidth !== undefined,
    events,
  );

  const isReplaced = hasFailed || adManager === 'failed';
  const isMissing = isReplaced && !source.errorDrawable?.listImage?.url;
  const reportMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    if (isMissing) reportMissing();
  }, [isMissing]);

  if (isReplaced) return <GoogleErrorView errorDrawable={source.errorDrawable} />;
  if (!loaded) {
    return (
      <Box
        cx={styles.root}
        onLayout={({ nativeEvent }) => setAdaptiveWidth(nativeEvent.layout.width)}
        testId={testId}
      >
        <SkeletonBox width="100%" height="100%" />
      </Box>
    );
  }
  const reportClick = () => {
    handleAdClickTracking(payload);
    events.onAdClicked?.();
  };
  const { ad, cacheKey } = loaded;
  const customNative = ad && 'customNative' in ad ? ad.customNative : undefined;
  const reportOwnClick = (asset: string) => {
    if (ad) LDGoogleAdManager.reportClick(ad, asset);
    reportClick();
  };
  const reportSeen = () => {
    if (ad && customNative) LDGoogleAdManager.reportImpression(ad);
    events.onImpressionRecorded?.();
  };
  return (
    <GestureAdWrapper adUnitId={cacheKey.adUnitId}>
      <AdBox
        payload={payload}
        onSeen={reportSeen}
        onVisibilityChange={events.onNativeAdVisibilityChange}
        cx={styles.root}
        testId={testId}
      >
        {customNative ? (
          <Suspense>
            <LDGoogleAdCustomNative payload={customNative} onClicked={reportOwnClick} />
          </Suspense>
        ) : (
          <NativeGoogleAd
            cacheKey={cacheKey}
            onAdClicked={reportClick}
            onAdFailedToShow={events.onAdFailedToShow}
          />
        )}
      </AdBox>
    </GestureAdWrapper>
  );
}

const useStyles = makeStyles(() => ({ root: { width: '100%', height: '100%' } }));
