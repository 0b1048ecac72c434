import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { chartSeries, chartVariants, type SellerPerformance } from './ChartVariant';
import { SellerPerformanceBarChart } from './SellerPerformanceBarChart';
import { SellerPerformanceDashboardEmptyState } from './SellerPerformanceDashboardEmptyState';
import { transformSellerData } from './transformSellerData';

interface SellerDashboardChartsProps {
  sellerPerformanceDashboard: SellerPerformance;
  testId: string;
}

const nothing = { categories: [] };

/** All charts or, for sellers to whom nothing has happened lately, a way to change that. */
export function SellerDashboardCharts({ sellerPerformanceDashboard, testId }: SellerDashboardChartsProps) {
  const styles = useStyles();
  const { trackChartTooltipClicked } = useSellerPerformanceDashboardAnalytics();
  const charts = chartVariants.map((variant) => ({
    variant,
    data: sellerPerformanceDashboard[chartSeries[variant]] ?? nothing,
  }));
  if (!charts.some(({ data }) => transformSellerData(data).hasNonZeroValues)) {
    return <SellerPerformanceDashboardEmptyState variant="all" testId={`${testId}.emptyState`} />;
  }
  return (
    <Box cx={styles.root}>
      {charts.map(({ variant, data }) => (
        <SellerPerformanceBarChart
          key={variant}
          variant={variant}
          data={data}
          onTooltipClick={() => trackChartTooltipClicked({ chartVariant: variant })}
          testId={`${testId}.${variant}`}
        />
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(4), padding: spacing(2) },
}));
