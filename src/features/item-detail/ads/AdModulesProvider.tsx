import { useReactiveVar } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { arePrivacyChoicesKnownVar, hasInterstitialAdShownVar } from '@/domain/ads/manager/adState';
import { AdModulesContext } from '@/domain/ads/modules/AdModulesContext';
import { type AdModule, AdPlacementTypes, OFFERWALL } from '@/domain/ads/modules/adModules';
import { useAdImpressionHandlers } from '@/domain/ads/tracking/useAdImpressionHandlers';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useGetAdModulesQuery, useGetAdsByQuantityv2Query } from '@/graphql/generated/ads';
import { type AdModuleComponentId, AdModuleType, AdType, type Listing } from '@/graphql/generated/schema';
import { useAdEventGatewayHeaders } from '@/state/headers/useAdEventGatewayHeaders';
import { useSearchLocation } from '@/state/useSearchLocation';
import { getAdModulesMetadata } from './getAdModulesMetadata';
import { withoutTypenames } from './withoutTypenames';

interface AdModulesProviderProps extends PropsWithChildren {
  componentId: AdModuleComponentId;
  listing: Partial<Listing>;
  originScreenName?: string;
  /** True once the person reads on: the ads further down are worth loading. */
  scrolled: boolean;
  /** True while the page itself is loading. */
  loading: boolean;
}

const findModule = (modules: readonly AdModule[] | null | undefined, type: AdModuleType) =>
  modules?.find(({ moduleType }) => moduleType === type);

/** Asks for the ads of a page, and again for those further down once somebody gets there. Failures show no ads. */
export function AdModulesProvider({
  componentId,
  listing,
  originScreenName,
  scrolled,
  loading,
  children,
}: AdModulesProviderProps) {
  const { user } = useCurrentUser();
  const [place] = useSearchLocation();
  const arePrivacyChoicesKnown = useReactiveVar(arePrivacyChoicesKnownVar);
  const [isAdLoadTriggerVisible, setIsAdLoadTriggerVisible] = useState(false);
  const context = { headers: useAdEventGatewayHeaders(), afterPaint: true };
  const page = {
    componentId,
    latitude: place?.lat,
    longitude: place?.lon,
    listingId: listing.listingId,
    categoryId: listing.listingCategory?.categoryV2?.id,
    query: listing.title,
    metadata: getAdModulesMetadata(originScreenName, listing),
  };

  const first = useGetAdModulesQuery({
    skip: loading || !arePrivacyChoicesKnown,
    fetchPolicy: 'no-cache',
    context,
    variables: { input: { ...page, originScreenName, premiumUser: user?.account?.isPremium } },
  }).data?.getAdModules;
  const second = useGetAdsByQuantityv2Query({
    skip: !scrolled || !first?.placements?.length,
    fetchPolicy: 'no-cache',
    context,
    variables: {
      input: {
        ...page,
        zipcode: listing.locationDetails?.zipcode,
        modulePlacements: withoutTypenames(first?.placements ?? []),
        experimentId: first?.experimentId,
      },
    },
  }).data?.adsByQuantityv2?.modules;

  useCachedInterstitial(first?.ads);

  const adShelfModule = findModule(second, AdModuleType.AdShelf);
  return (
    <AdModulesContext
      value={{
        adShelfModule,
        adBannerModule: findModule(
          adShelfModule || !second?.length ? first?.ads : second,
          AdModuleType.AdBanner,
        ),
        offerWallModule: first?.ads?.find(
          ({ moduleType, format }) => moduleType === AdModuleType.Interstitial && format === OFFERWALL,
        ),
        scrolled,
        isAdLoadTriggerVisible,
        handleVisibilityTriggered: (states) => {
          if (states.includes('pixelImpression')) setIsAdLoadTriggerVisible(true);
        },
      }}
    >
      {children}
    </AdModulesContext>
  );
}

/** Loads the interstitial ad for the way back while the page is read. */
function useCachedInterstitial(modules: readonly AdModule[] | null | undefined) {
  const handlers = useAdImpressionHandlers();
  const hasShown = useReactiveVar(hasInterstitialAdShownVar);

  const load = useEffectEvent(async () => {
    const module = modules?.find(
      ({ moduleType, renderLocation }) =>
        moduleType === AdModuleType.Interstitial && renderLocation === AdPlacementTypes.InterstitialIDBB,
    );
    const ad = module?.ads?.find(({ adType }) => adType === AdType.Display_3PGoogle)?.ad;
    if (ad?.__typename !== 'GoogleDisplayAd') return;
    const { cacheInterstitialAdFromDisplayAd } = await import('./cacheInterstitialAdFromDisplayAd');
    await cacheInterstitialAdFromDisplayAd(ad, handlers);
  });
  useEffect(() => {
    if (modules && !hasShown) load().catch(() => undefined);
  }, [modules, hasShown]);
}
