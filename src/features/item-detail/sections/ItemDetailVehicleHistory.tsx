import { useLogOnce } from '@/analytics/useLogOnce';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { ItemVehicleHistory } from '../info/ItemVehicleHistory';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import type { SectionProps } from './SectionProps';

/** Issues that a vehicle history report can hold against a car. */
const ISSUE_ACCIDENT = 'accidents';
const ISSUE_SALVAGE = 'salvages';

const MICRO_UNITS = 1_000_000;

export function ItemDetailVehicleHistory({ listing: { vehicleAttributes } }: SectionProps) {
  const analytics = useItemDetailAnalytics();
  const { showInBrowser } = useInAppBrowser();
  const { providerName, imageUrl, issues, price, epochDate, reportUrl } =
    vehicleAttributes?.vehicleExternalHistoryReport ?? {};

  useLogOnce(analytics.logVehicleHistoryShow);

  const openReport = (url: string) => {
    analytics.logVehicleHistoryClick();
    showInBrowser(url);
  };
  return (
    <ItemVehicleHistory
      provider={{ name: providerName ?? '', logoUrl: imageUrl }}
      salvageRecord={issues?.includes(ISSUE_SALVAGE) ?? false}
      accidents={issues?.includes(ISSUE_ACCIDENT) ? 1 : 0}
      price={(price?.microUnits ?? 0) / MICRO_UNITS}
      date={epochDate}
      onBuyReportClicked={reportUrl ? () => openReport(reportUrl) : undefined}
    />
  );
}
