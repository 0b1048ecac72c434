import { useIntl } from 'react-intl';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { EmptyStateWrapper } from '@/domain/feed/EmptyStateWrapper';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid, type FeedGridCells } from '@/domain/feed/FeedGrid';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { SearchLocationButton } from '@/domain/location/picker/SearchLocationButton';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { CouponOfferBottomSheet } from '../offer/CouponOfferBottomSheet';
import { useCouponsAnalytics } from '../useCouponsAnalytics';
import { CouponCell } from './CouponCell';
import { CouponsFeedFilterBar } from './CouponsFeedFilterBar';
import { CouponsFeedLoader } from './CouponsFeedLoader';
import { CouponsFeedProvider } from './CouponsFeedProvider';
import { couponsFeedMessages as messages } from './couponsFeed.messages';

const cells: FeedGridCells = { [ModularFeedTileType.Coupon]: CouponCell };

/** The home page of coupons: what shops near by give off. */
export const EmbeddedCouponsFeedScreen = withProvider(function EmbeddedCouponsFeed() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isChosen = useIsChosenTab();
  const { feedTiles } = useProvideFeed();
  const gridRef = useHomeTabFeedGrid();
  const { trackEndOfFeedReached } = useCouponsAnalytics();
  useScreenEvents(CouponsRoute.Coupons);
  useVerticalsLandingTracking(CouponsRoute.Coupons, BrazeVerticalName.Coupons);
  return (
    <>
      <PerformanceView interactive={feedTiles.length > 0}>
        <Screen name={CouponsRoute.Coupons} edges={['left', 'right']}>
          <ScrollAwayContainer variant="subheader" visible={isChosen}>
            <ScrollAwayElement sticky visible={isChosen} cx={styles.header}>
              <SearchLocationButton cx={styles.place} testId="CouponsLocationButton" />
              <CouponsFeedFilterBar />
            </ScrollAwayElement>
          </ScrollAwayContainer>
          <FeedGrid
            cells={cells}
            gridRef={gridRef}
            loadingState={<CouponsFeedLoader />}
            emptyState={
              <EmptyStateWrapper
                description={formatMessage(messages.emptyDescription)}
                testId="CouponsFeedEmptyState"
              />
            }
            onEndReached={trackEndOfFeedReached}
            testId="CouponsFeed"
          />
        </Screen>
      </PerformanceView>
      <CouponOfferBottomSheet />
    </>
  );
}, CouponsFeedProvider);

const useStyles = makeStyles(({ palette, spacing }) => ({
  header: { backgroundColor: palette.background.default },
  place: { marginHorizontal: spacing(2) },
}));
