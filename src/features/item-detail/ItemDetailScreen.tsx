import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { SimilarItemsAlertProvider } from '@/domain/alerts/SimilarItemsAlertProvider';
import { useAnimatedItemDetailHeader } from '@/domain/listing/useAnimatedItemDetailHeader';
import type { ItemDetailParams } from '@/domain/listing/useItemDetailNavigation';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { AdModuleComponentId } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { TOAST_BOTTOM_MARGIN, ToastProvider } from '@/kit/core/toast/ToastProvider';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { useScreenTitle } from '@/navigation/screenTitle';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { AdModulesProvider } from './ads/AdModulesProvider';
import { ItemDetailBottomBar } from './ItemDetailBottomBar';
import { useItemDetailData } from './ItemDetailDataContext';
import { ItemDetailDataProvider } from './ItemDetailDataProvider';
import { ItemDetailErrorContent } from './ItemDetailErrorContent';
import { ItemDetailMainContent } from './ItemDetailMainContent';
import { ItemDetailScreenHeader } from './ItemDetailScreenHeader';
import { useShowRemovedItemErrorDialog } from './useShowRemovedItemErrorDialog';
import { useTrackItemViewedEvent } from './useTrackItemViewedEvent';

export function ItemDetailScreen() {
  const params = useRequiredRouteParams<ItemDetailParams>('listingId');
  if (!params) return null;
  return (
    // The key resets the page: nothing of one item may stay when another is shown.
    <ItemDetailDataProvider key={params.listingId} params={params}>
      <ItemDetail />
    </ItemDetailDataProvider>
  );
}

/** The page of an item: its photos and facts under a floating header, and the next step at the lower edge. */
function ItemDetail() {
  const styles = useStyles();
  const { listing, loadedListing, screenParams, error } = useItemDetailData();
  const [scrolled, setScrolled] = useState(false);
  const { scrollHandler, ...scroll } = useAnimatedItemDetailHeader();
  const { size: footer, onLayout } = useComponentSize();
  useScreenEvents(ItemDetailRoute.ItemDetail);
  useScreenTitle(listing.title);
  useTrackItemViewedEvent();
  useShowRemovedItemErrorDialog();
  usePerformanceView({ interactive: loadedListing !== undefined });

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrollHandler(event);
    if (event.nativeEvent.contentOffset.y > 0) setScrolled(true);
  };

  return (
    <Screen name={ItemDetailRoute.ItemDetail} edges={['left', 'right', 'bottom']}>
      <ToastProvider yPositionOverride={footer.height + TOAST_BOTTOM_MARGIN}>
        {error ? (
          <ItemDetailErrorContent error={error} />
        ) : (
          <SimilarItemsAlertProvider listingId={listing.listingId}>
            <AdModulesProvider
              componentId={AdModuleComponentId.ItemDetail}
              listing={listing}
              originScreenName={screenParams.originScreenName}
              scrolled={scrolled}
              loading={!loadedListing}
            >
              <Box cx={styles.page}>
                <ItemDetailScreenHeader {...scroll} />
                <ItemDetailMainContent scrollHandler={onScroll} />
              </Box>
            </AdModulesProvider>
          </SimilarItemsAlertProvider>
        )}
      </ToastProvider>
      {!error && <ItemDetailBottomBar onLayout={onLayout} />}
    </Screen>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  page: { flex: 1, backgroundColor: palette.background.default },
}));
