import { useReactiveVar } from '@apollo/client/react';
import { Suspense } from 'react';
import { useEarlyAccessItemsHomeAndSearch } from '@/config/experiments/features';
import { getAdRowHeight } from '@/domain/ads/adTileSizes';
import { arePrivacyChoicesKnownVar } from '@/domain/ads/manager/adState';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { getListingFromTile } from '@/domain/feed/tiles';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { PremiumBanner } from '@/domain/premium/PremiumBanner';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useGetExternalAdsQuery } from '@/graphql/generated/external-ads';
import { ModularFeedListingFlags } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { lazyPart } from '@/kit/core/lazyPart';

const GoogleAdRow = lazyPart(() =>
  import('@/domain/ads/display/GoogleAdRow').then((module) => module.GoogleAdRow),
);

const PREMIUM_FREE_TRIAL_ELIGIBLE = 'PREMIUM_FREE_TRIAL_ELIGIBLE';

const { EarlyAccess } = ModularFeedListingFlags;

/** One ad above the results. Members who see items before others read about that in its place. */
export function SearchHouseAd() {
  const { user, loading } = useCurrentUser();
  const { feedTiles, feedContentType } = useProvideFeed();
  const { getValue } = useProviderFtue();
  const arePrivacyChoicesKnown = useReactiveVar(arePrivacyChoicesKnownVar);
  const isJobsFeed = isJobsFeedContentType(feedContentType);
  const { isPremium, isPremiumFreeTrialAvailable } = user?.account ?? {};
  const hasEarlyItems = feedTiles.some((tile) => getListingFromTile(tile)?.flags?.includes(EarlyAccess));
  const isEarlyAccess = useEarlyAccessItemsHomeAndSearch({
    isEligibleForEarlyAccess: hasEarlyItems && isPremium === true && !isJobsFeed,
  });
  const areBannersOff = getValue('jobsBannersOff') || getValue('premiumBannersOff');

  const { data } = useGetExternalAdsQuery({
    skip: loading || isJobsFeed || areBannersOff || isEarlyAccess || !arePrivacyChoicesKnown,
    fetchPolicy: 'network-only',
    variables: {
      input: {
        componentId: 'SEARCH',
        moduleType: 'SEARCH_FILTER',
        externalAdPageCursor: 'firstpage',
        premiumUser: isPremium,
        metadata: isPremiumFreeTrialAvailable ? [{ key: PREMIUM_FREE_TRIAL_ELIGIBLE, value: 'true' }] : [],
      },
    },
  });
  if (isEarlyAccess) return <PremiumBanner variant="EarlyAccess" isInformative />;
  const ad = data?.getExternalAds?.ads?.[0];
  if (ad?.__typename !== 'GoogleDisplayAd') return null;
  return (
    <Suspense fallback={<Box cx={{ height: getAdRowHeight(ad) }} />}>
      <GoogleAdRow source={ad} testId="SearchHouseAd" />
    </Suspense>
  );
}
