import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Box } from '@/kit/core/Box';
import { EmptyState } from '@/kit/core/EmptyState';
import { BarChartOutlined } from '@/kit/core/icons/BarChartOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { EyeHideOutlined } from '@/kit/core/icons/EyeHideOutlined';
import { ForumsOutlined } from '@/kit/core/icons/ForumsOutlined';
import { MyOffersOutlined } from '@/kit/core/icons/MyOffersOutlined';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ChartEmptyState } from './ChartEmptyState';
import { ChartVariant } from './ChartVariant';
import { chartTexts as messages } from './charts.messages';
import { FakeBarChart } from './FakeBarChart';
import { PostCTA } from './PostCTA';

interface SellerPerformanceDashboardEmptyStateProps {
  /** "all" where no chart has anything to show. */
  variant: 'all' | ChartVariant;
  testId?: string;
}

const icons: Record<ChartVariant, SvgIconComponent> = {
  [ChartVariant.ListingsPosted]: PostNewListingOutlined,
  [ChartVariant.ListingViews]: EyeHideOutlined,
  [ChartVariant.Conversations]: ForumsOutlined,
  [ChartVariant.ListingsSold]: MyOffersOutlined,
};

export function SellerPerformanceDashboardEmptyState({
  variant,
  testId,
}: SellerPerformanceDashboardEmptyStateProps) {
  const { formatMessage } = useIntl();
  if (variant === 'all') return <NothingAtAll testId={testId} />;
  const Icon = icons[variant];
  return (
    <ChartEmptyState
      title={formatMessage(messages[`${variant}EmptyTitle`])}
      description={formatMessage(messages[`${variant}EmptyDescription`])}
      icon={<Icon fontSize="large" />}
      action={
        variant === ChartVariant.ListingsPosted && <PostCTA isFullScreenEmptyState={false} testId={testId} />
      }
      testId={testId}
    />
  );
}

function NothingAtAll({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Box
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        cx={[StyleSheet.absoluteFill, styles.behind]}
      >
        <FakeBarChart />
      </Box>
      <Box cx={[StyleSheet.absoluteFill, styles.veil]} />
      <EmptyState
        icon={<BarChartOutlined fontSize="large" />}
        title={formatMessage(messages.noData)}
        actions={<PostCTA isFullScreenEmptyState testId={testId} />}
        testId={testId}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { minHeight: 280, justifyContent: 'center', paddingBottom: spacing(2) },
  behind: { overflow: 'hidden' },
  veil: { backgroundColor: palette.background.default, opacity: 0.85 },
}));
