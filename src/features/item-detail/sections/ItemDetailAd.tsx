import { Suspense, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { useAdModulesProvider } from '@/domain/ads/modules/AdModulesContext';
import type { AdModule } from '@/domain/ads/modules/adModules';
import { AD_IMPRESSION_SETTINGS } from '@/domain/ads/tracking/visibilitySettings';
import { AdLoadStrategySetting, AdType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { lazyPart } from '@/kit/core/lazyPart';
import { TrackedBox } from '@/kit/core/visibility/TrackedBox';
import { useRoomForAd } from '../ads/useRoomForAd';
import { useItemDetailCommonStyles } from '../info/useItemDetailCommonStyles';
import type { SectionProps } from './SectionProps';

const LDGoogleAd = lazyPart(() =>
  import('@/domain/ads/display/LDGoogleAd').then((module) => module.LDGoogleAd),
);
const ItemDetailShelfAd = lazyPart(() =>
  import('../ads/ItemDetailShelfAd').then((module) => module.ItemDetailShelfAd),
);

const { Mount, Scroll, Visibility } = AdLoadStrategySetting;

const findDisplayAd = (module: AdModule | undefined) => {
  const ad = module?.ads?.find(({ adType }) => adType === AdType.Display_3PGoogle)?.ad;
  return ad?.__typename === 'GoogleDisplayAd' ? ad : undefined;
};

/** Products of other shops, or one ad. Dealers don't have another's ad beside their cars. */
export function ItemDetailAd({ listing }: SectionProps) {
  const common = useItemDetailCommonStyles();
  const { adBannerModule, adShelfModule, scrolled, isAdLoadTriggerVisible, handleVisibilityTriggered } =
    useAdModulesProvider();
  const displayAd = listing.owner?.profile?.isAutosDealer ? undefined : findDisplayAd(adBannerModule);
  const [isMissing, setIsMissing] = useState(false);
  const place = useRef<ViewInstance>(null);
  const hasRoom = useRoomForAd(place, Boolean(adShelfModule || displayAd));
  if (isMissing) return null;
  if (!hasRoom) return <Box ref={place} collapsable={false} />;

  const strategy = displayAd?.adSettings?.loadStrategy;
  const mayLoad =
    strategy === Mount ||
    (strategy === Scroll && scrolled) ||
    (strategy === Visibility && isAdLoadTriggerVisible);
  return (
    <Box cx={common.container} testId="ItemDetailAd">
      <Divider cx={common.divider} />
      {adShelfModule ? (
        <Suspense>
          <ItemDetailShelfAd itemDetailAdModule={adShelfModule} />
        </Suspense>
      ) : (
        displayAd && (
          // The ad's place loads it too, as people who scroll fast never see the trigger above.
          <TrackedBox
            visibilityKey="ItemDetailAd"
            visibilitySettings={AD_IMPRESSION_SETTINGS}
            onVisibilityTriggered={handleVisibilityTriggered}
            cx={{ height: displayAd.adHeight ?? undefined }}
          >
            <Suspense>
              {mayLoad && (
                <LDGoogleAd
                  source={displayAd}
                  onMissing={() => setIsMissing(true)}
                  testId="ItemDetailAd.Ad"
                />
              )}
            </Suspense>
          </TrackedBox>
        )
      )}
    </Box>
  );
}
