import { useLogOnce } from '@/analytics/useLogOnce';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { ItemVehicleHistory } from '../info/ItemVehicleHistory';
import { getItemVehicleHistoryPropsForListing } from '../itemFacts';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import type { SectionProps } from './SectionProps';

export function ItemDetailVehicleHistory({ listing }: SectionProps) {
  const analytics = useItemDetailAnalytics();
  const { showInBrowser } = useInAppBrowser();
  useLogOnce(analytics.logVehicleHistoryShow);
  const history = getItemVehicleHistoryPropsForListing(listing);
  if (!history) return null;

  const { url, ...facts } = history;
  const openReport = (address: string) => {
    analytics.logVehicleHistoryClick();
    showInBrowser(address);
  };
  return <ItemVehicleHistory {...facts} onBuyReportClicked={url ? () => openReport(url) : undefined} />;
}
