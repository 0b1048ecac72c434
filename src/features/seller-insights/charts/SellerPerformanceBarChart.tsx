import { useIntl } from 'react-intl';
import { formatShortNumber } from '@/config/format/numbers';
import type { PerformanceDashboardFragment } from '@/graphql/generated/seller-insights';
import { BarChart } from '@/kit/core/chart/BarChart';
import { ChartSummary } from '@/kit/core/chart/ChartSummary';
import type { ChartVariant } from './ChartVariant';
import { chartTexts as messages } from './charts.messages';
import { SellerPerformanceDashboardEmptyState } from './SellerPerformanceDashboardEmptyState';
import { useSellerPerformanceDashboardFilters } from './SellerPerformanceDashboardFilterProvider';
import { transformSellerDataToBarChart } from './transformSellerData';

interface SellerPerformanceBarChartProps {
  variant: ChartVariant;
  data: Pick<PerformanceDashboardFragment, 'categories'>;
  onTooltipClick: () => void;
  testId: string;
}

/** How often one thing happened to the seller's listings, day by day. */
export function SellerPerformanceBarChart({
  variant,
  data,
  onTooltipClick,
  testId,
}: SellerPerformanceBarChartProps) {
  const { formatMessage } = useIntl();
  const { categoryId } = useSellerPerformanceDashboardFilters();
  const { formattedData, hasNonZeroValues, total } = transformSellerDataToBarChart(data, { categoryId });
  const header = formatMessage(messages[`${variant}Header`]);
  return (
    <ChartSummary
      header={header}
      infoText={formatMessage(messages[`${variant}Tooltip`])}
      onTooltipOpened={onTooltipClick}
      leftSubHeader={formatShortNumber(total)}
      emptyState={
        hasNonZeroValues ? undefined : (
          <SellerPerformanceDashboardEmptyState variant={variant} testId={`${testId}.emptyState`} />
        )
      }
      testId={testId}
    >
      <BarChart
        data={formattedData}
        size="medium"
        animated
        screenReaderDescription={header}
        screenReaderXAxisDescription={formatMessage(messages.day)}
        screenReaderYAxisDescriptions={[header]}
      />
    </ChartSummary>
  );
}
