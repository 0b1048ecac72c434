import { useLogOnce } from '@/analytics/useLogOnce';
import { useGBBTierConfigEnabled } from '@/config/experiments/features';
import type { FeedTile } from '@/domain/feed/tiles';
import { paramsForNavigationToItemDetailFromFeedTile } from '@/domain/listing/paramsForNavigationToItemDetailFromFeedTile';
import { useItemDetailActions } from '@/domain/listing/useItemDetailActions';
import { useItemDetailAnalytics } from '@/domain/listing/useItemDetailAnalytics';
import { type ItemDetailParams, useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { ItemDetailErrorContent } from './ItemDetailErrorContent';
import { ItemDetailView } from './ItemDetailView';
import { getNextStep } from './nextStep';
import { useClickToCallAction } from './useClickToCallAction';
import { useItemDetailData } from './useItemDetailData';
import { useMoreItems } from './useMoreItems';
import { useShowRemovedItemErrorDialog } from './useShowRemovedItemErrorDialog';
import { useTrackItemViewedEvent } from './useTrackItemViewedEvent';

export function ItemDetailScreen() {
  const params = useRequiredRouteParams<ItemDetailParams>('listingId');
  // Nothing of one item may stay when the screen is handed another.
  return params && <ItemDetail key={params.listingId} {...params} />;
}

function ItemDetail(params: ItemDetailParams) {
  const { listing, prefill, error, refetch } = useItemDetailData(params.listingId);
  const { handleAsk, handleShareItem } = useItemDetailActions(listing ?? prefill);
  const { handleClickToCall, isCalling } = useClickToCallAction(listing);
  const analytics = useItemDetailAnalytics(listing ?? prefill, params);
  const { isGBBTierConfigEnabled } = useGBBTierConfigEnabled();
  const { user } = useCurrentUser();
  const moreItems = useMoreItems(listing);
  const { navigateToItemDetail } = useItemDetailNavigation();
  useScreenEvents(ItemDetailRoute.ItemDetail);
  useTrackItemViewedEvent(listing, params);
  useShowRemovedItemErrorDialog(listing?.isRemoved ?? false);

  const goBack = () => {
    analytics.logBackClick();
    LDNavigation.goBack();
  };

  const nextStep = listing && getNextStep(listing, isGBBTierConfigEnabled);
  useLogOnce(() => {
    analytics.logChatShow();
    analytics.logClickToCallShow();
  }, nextStep === 'chat');

  const ask = () => {
    if (nextStep === 'chat') analytics.logChatClick();
    else analytics.logAskClick();
    handleAsk();
  };
  const call = () => {
    analytics.logClickToCallClick();
    handleClickToCall();
  };
  const share = () => {
    analytics.logHeaderShareClick();
    handleShareItem();
  };
  const openMoreItem = (tile: FeedTile, index: number) => {
    analytics.logItemUpsellClick();
    const opening = paramsForNavigationToItemDetailFromFeedTile(tile, index, ItemDetailRoute.ItemDetail);
    if (opening) navigateToItemDetail(opening);
  };

  return (
    <Screen name={ItemDetailRoute.ItemDetail} edges={['left', 'right', 'bottom']}>
      {error ? (
        <ItemDetailErrorContent error={error} refetch={refetch} onBackPress={goBack} />
      ) : (
        <ItemDetailView
          listing={listing}
          prefill={prefill}
          isPromoted={params.isPromoted}
          isPremium={user?.account?.isPremium ?? false}
          nextStep={nextStep}
          onAsk={ask}
          onCall={call}
          isCalling={isCalling}
          onBackPress={goBack}
          onSharePress={share}
          analytics={analytics}
          moreItems={moreItems}
          onEndReached={listing && moreItems.loadMore}
          onMoreItemPress={openMoreItem}
        />
      )}
    </Screen>
  );
}
