import { NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { MyListingsScreenName } from '@/analytics/selling/myListingsNames';
import { getFormattedDataDateRange, NUMBER_OF_LOOK_BACK_DAYS } from '@/domain/selling/insights/lookBack';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useSellerInsightsDashboardQuery } from '@/graphql/generated/seller-insights';
import { Box } from '@/kit/core/Box';
import { Spinner } from '@/kit/core/Spinner';
import { BackButton } from '@/kit/core/screen/BackButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useInsightCardCTAs } from './cards/useInsightCardCTAs';
import { DashboardContent } from './DashboardContent';
import { SellerPerformanceDashboardErrorState } from './SellerPerformanceDashboardErrorState';

export const TEST_ID = 'SellerPerformanceDashboard';

/** Tells sellers how they could do better, and how they have done. */
export function SellerPerformanceDashboardScreen() {
  const styles = useStyles();
  const { cache } = useApolloClient();
  useScreenEvents(MyListingsScreenName.MyListingsInsights);
  const { data, loading, error, networkStatus, refetch } = useSellerInsightsDashboardQuery({
    variables: {
      includeSellerInsights: true,
      sellerDashboardInput: getFormattedDataDateRange(NUMBER_OF_LOOK_BACK_DAYS),
    },
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const insights = data?.sellerInsights;
  const actions = useInsightCardCTAs(insights, insights ? cache.identify({ ...insights }) : undefined);
  const failure = {
    error,
    refetch,
    refetching: networkStatus === NetworkStatus.refetch,
    testId: TEST_ID,
  };

  return (
    <Screen name={MyListingsScreenName.MyListingsInsights} testId={TEST_ID}>
      {loading && <Spinner cx={styles.spinner} testId={`${TEST_ID}.insightsLoading`} />}
      {!loading && (insights || data?.sellerPerformanceDashboard) && (
        <DashboardContent
          insights={insights}
          performance={data?.sellerPerformanceDashboard}
          actions={actions}
          renderFailure={() => <SellerPerformanceDashboardErrorState {...failure} centered={false} />}
          testId={TEST_ID}
        />
      )}
      {!loading && !insights && !data?.sellerPerformanceDashboard && (
        <SellerPerformanceDashboardErrorState {...failure} centered />
      )}
      <Box cx={styles.header}>
        <BackButton
          align="center"
          icon="center"
          onClick={() => LDNavigation.goBack()}
          cx={styles.back}
          testId={`${TEST_ID}.goBack`}
        />
      </Box>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing, shadows }) => ({
  spinner: { flex: 1 },
  /** Header over the content, which scrolls below it. */
  header: { position: 'absolute', top: 0, left: 0, right: 0, padding: spacing(1), pointerEvents: 'box-none' },
  back: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: palette.background.default,
    boxShadow: shadows[0],
  },
}));
