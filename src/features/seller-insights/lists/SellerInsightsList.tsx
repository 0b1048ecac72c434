import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { FastList } from '@/kit/core/list/FastList';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InsightsListing } from '../actions/insightFragments';
import { InsightsListingRow } from '../cards/InsightsListingRow';
import { transformListingToInsightListing } from '../cards/insightListing';

export interface InsightRowAddition {
  listing: InsightsListing;
  isActedOn: boolean;
  onClick: () => void;
  cx: Cx;
}

interface SellerInsightsListProps {
  listings: readonly InsightsListing[];
  actedOnListingIds: Readonly<Record<string, true>>;
  /** Called when a row is pressed; without it rows can't be. */
  onListingPress?: (listing: InsightsListing) => void;
  renderAdditionalRowChildren?: (row: InsightRowAddition) => ReactNode;
  screenName: string;
  testId: string;
}

/** The listings of one insight. Those that the seller has dealt with stay, marked as done. */
export function SellerInsightsList({
  listings,
  actedOnListingIds,
  onListingPress,
  renderAdditionalRowChildren,
  screenName,
  testId,
}: SellerInsightsListProps) {
  const styles = useStyles();
  const { trackInsightListingClicked } = useSellerPerformanceDashboardAnalytics();
  const rows = listings.map((listing) => ({
    listing,
    isActedOn: actedOnListingIds[listing.listingId] === true,
  }));

  return (
    <FastList
      data={rows}
      keyExtractor={({ listing, isActedOn }) => `${listing.listingId}${isActedOn}`}
      showItemSeparator
      renderItem={({ item: { listing, isActedOn } }) => {
        const track = () => trackInsightListingClicked({ listingId: listing.listingId, screenName });
        const row = (
          <InsightsListingRow listing={transformListingToInsightListing(listing)} cx={styles.texts} />
        );
        return (
          <Box cx={styles.row}>
            {onListingPress ? (
              <ButtonBase
                onClick={() => {
                  track();
                  onListingPress(listing);
                }}
                cx={styles.line}
              >
                {row}
                <ChevronRightOutlined cx={isActedOn && styles.gone} />
              </ButtonBase>
            ) : (
              <Box cx={styles.line}>{row}</Box>
            )}
            {renderAdditionalRowChildren?.({ listing, isActedOn, onClick: track, cx: styles.addition })}
            {isActedOn && (
              <Box cx={[StyleSheet.absoluteFill, styles.done]}>
                <Box cx={styles.check}>
                  <CheckOutlined fontSize="large" color="primary" />
                </Box>
              </Box>
            )}
          </Box>
        );
      }}
      testId={testId}
    />
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { marginHorizontal: spacing(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), paddingVertical: spacing(2) },
  texts: { flex: 1 },
  gone: { opacity: 0 },
  addition: { marginBottom: spacing(2) },
  /** Cover of a finished row, whose photo shows through. The row can still be pressed. */
  done: { backgroundColor: `${palette.background.paper}bf`, pointerEvents: 'none' },
  check: { width: 84, height: '100%', alignItems: 'center', justifyContent: 'center' },
}));
