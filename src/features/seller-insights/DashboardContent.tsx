import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { Divider } from '@/kit/core/Divider';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InsightsData } from './actions/insightFragments';
import { SellerInsights } from './cards/SellerInsights';
import type { CardActions } from './cards/useInsightCardCTAs';
import { CategoryPillSelector } from './charts/CategoryPillSelector';
import type { SellerPerformance } from './charts/ChartVariant';
import { SellerDashboardCharts } from './charts/SellerDashboardCharts';
import { SellerPerformanceDashboardFilterProvider } from './charts/SellerPerformanceDashboardFilterProvider';
import { dashboardMessages as messages } from './dashboard.messages';
import { SellerInsightsHeader } from './SellerInsightsHeader';

interface DashboardContentProps {
  insights: InsightsData | null | undefined;
  performance: SellerPerformance | null | undefined;
  actions: CardActions;
  /** Error in the place of whichever half is missing. */
  renderFailure: () => ReactElement;
  testId: string;
}

export function DashboardContent({
  insights,
  performance,
  actions,
  renderFailure,
  testId,
}: DashboardContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ScreenContent scrollable>
      <SellerInsightsHeader testId={`${testId}.InsightsHeader`} />
      {insights ? (
        <SellerInsights insightsData={insights} actions={actions} tooltipsEnabled={false} testId={testId} />
      ) : (
        renderFailure()
      )}
      <Divider cx={styles.divider} />
      <Text component="h2" variant="h3" cx={styles.heading} testId={`${testId}.ListingPerformance`}>
        {formatMessage(messages.listingPerformance)}
      </Text>
      {performance ? (
        <SellerPerformanceDashboardFilterProvider>
          <CategoryPillSelector dashboard={performance} />
          <SellerDashboardCharts sellerPerformanceDashboard={performance} testId={testId} />
        </SellerPerformanceDashboardFilterProvider>
      ) : (
        renderFailure()
      )}
    </ScreenContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  divider: { height: spacing(1), marginVertical: spacing(4) },
  heading: { paddingHorizontal: spacing(2) },
}));
