import { useIntl } from 'react-intl';
import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { useSellerInsightsBadge } from '@/domain/selling/insights/useSellerInsightsBadge';
import { useSellerPerformanceSummaryQuery } from '@/domain/selling/insights/useSellerPerformanceSummaryQuery';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { FeatureHighlightScreenProvider } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { InfoTooltip } from '@/kit/core/tooltip/InfoTooltip';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { InsightsButton } from './InsightsButton';
import { InsightsFigures } from './InsightsFigures';
import { insightsBannerMessages as messages } from './insightsBanner.messages';
import { useLastUpdatedText } from './useLastUpdatedText';

/** How the seller did lately, and the way to what they could do better. */
export function SellerInsightsBanner() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const { data, loading, error, refetch } = useSellerPerformanceSummaryQuery();
  const { handleSetInsightsBadge } = useSellerInsightsBadge();
  const { trackInsightsEntryPointClicked, trackInsightsEntryPointTooltipClicked } =
    useSellerPerformanceDashboardAnalytics();
  const summary = data?.sellerPerformanceSummary;
  const lastUpdated = useLastUpdatedText(summary);
  const hasFailed = Boolean(error) && !loading;

  const refresh = () => {
    refetch().catch(() => undefined);
  };
  useOnFocus(refresh);

  function openInsights() {
    handleSetInsightsBadge(summary?.insights?.lastProcessingTimestamp ?? '');
    trackInsightsEntryPointClicked();
    navigation.navigate(MyListingsRoute.SellerPerformanceDashboard);
  }

  return (
    <FeatureHighlightScreenProvider>
      <Box cx={styles.root}>
        <Box cx={styles.header}>
          {hasFailed ? (
            <WarningOutlined color="secondary" />
          ) : (
            <Text variant="tertiaryBody1" color="secondary">
              {formatMessage(messages.last30Days)}
            </Text>
          )}
          {!hasFailed && summary && (
            <InfoTooltip text={lastUpdated} onOpened={trackInsightsEntryPointTooltipClicked} />
          )}
          {!hasFailed && summary && loading && <Spinner size={20} />}
        </Box>
        <Box cx={styles.content}>
          {hasFailed ? (
            <ButtonBase onClick={refresh} cx={styles.failure}>
              <Text variant="secondaryBody1" noWrap>
                {formatMessage(messages.unableToLoad)}
              </Text>
              <Text variant="secondaryBody2" color="secondary">
                {formatMessage(messages.tapToRetry)}
              </Text>
            </ButtonBase>
          ) : (
            <InsightsFigures summary={summary} loading={loading} />
          )}
          <InsightsButton
            count={summary?.insights?.totalCount ?? 0}
            isSettled={!loading}
            onClick={openInsights}
          />
        </Box>
      </Box>
    </FeatureHighlightScreenProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { marginHorizontal: spacing(2), marginBottom: spacing(2) },
  header: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  /** With large letters the button has a line of its own. */
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
  },
  failure: { flexGrow: 1 },
}));
