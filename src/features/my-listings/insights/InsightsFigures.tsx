import { type MessageDescriptor, useIntl } from 'react-intl';
import { formatShortNumber } from '@/config/format/numbers';
import type { SellerPerformanceSummaryQuery } from '@/graphql/generated/seller-performance';
import { Box } from '@/kit/core/Box';
import { SkeletonWrapper } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { insightsBannerMessages as messages } from './insightsBanner.messages';

interface InsightsFiguresProps {
  summary: SellerPerformanceSummaryQuery['sellerPerformanceSummary'] | undefined;
  loading: boolean;
}

/** Placeholder number, as wide as what most sellers will read. */
const PLACEHOLDER = 1233;

/** Numbers of what the seller has posted and sold lately, and how often it was seen. */
export function InsightsFigures({ summary, loading }: InsightsFiguresProps) {
  const styles = useStyles();
  const figures: [label: MessageDescriptor, total: number | null | undefined][] = [
    [messages.posts, summary?.listingsPosted?.total],
    [messages.views, summary?.listingViews?.total],
    [messages.sold, summary?.listingsSold?.total],
  ];
  const isLoading = loading && !summary;
  return (
    <Box cx={styles.figures}>
      {figures.map(([label, total]) => (
        <Figure
          key={label.id}
          label={label}
          value={isLoading ? PLACEHOLDER : (total ?? 0)}
          isLoading={isLoading}
        />
      ))}
    </Box>
  );
}

function Figure(props: { label: MessageDescriptor; value: number; isLoading: boolean }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <SkeletonWrapper isLoading={props.isLoading}>
        <Text variant="h4" noWrap>
          {formatShortNumber(props.value, { numberOfDecimalPlaces: 1 })}
        </Text>
      </SkeletonWrapper>
      <Text variant="tertiaryBody2" color="secondary" noWrap>
        {formatMessage(props.label)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  figures: { flexGrow: 1, flexDirection: 'row', gap: spacing(1) },
  root: { flexGrow: 1, maxWidth: '33%', alignItems: 'flex-start' },
}));
