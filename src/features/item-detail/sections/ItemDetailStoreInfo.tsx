import { useLogOnce } from '@/analytics/useLogOnce';
import { ItemStoreInfo } from '@/domain/listing/ItemStoreInfo';
import { OpenURL } from '@/navigation/OpenURL';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { getStoreInfo } from '../storeInfo';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import type { SectionProps } from './SectionProps';

export function ItemDetailStoreInfo({ listing: { locationDetails, owner } }: SectionProps) {
  const analytics = useItemDetailAnalytics();
  const { navigateToWebView } = useWebViewNavigation();
  const info = getStoreInfo(owner?.profile);

  useLogOnce(() => {
    if (info?.hours) analytics.logShowHoursShow();
    if (info?.website) analytics.logWebsiteShow();
  });

  return (
    <ItemStoreInfo
      {...info}
      onAddressClick={(address) => {
        analytics.logBusinessLocationClick();
        const { latitude, longitude, locationName } = locationDetails ?? {};
        OpenURL.openLocationInMaps(Number(latitude), Number(longitude), locationName ?? '', address);
      }}
      onWebsiteClick={(url) => {
        analytics.logWebsiteClick();
        navigateToWebView({ url, title: url });
      }}
      onToggle={(isOpen) => (isOpen ? analytics.logShowHoursClick() : analytics.logHideHoursClick())}
    />
  );
}
