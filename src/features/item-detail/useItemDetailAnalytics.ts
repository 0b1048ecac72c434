import { getAnalyticsElementNameForIndex } from '@/analytics/item-detail/getAnalyticsElementNameForIndex';
import { ItemDetailElementName as Element } from '@/analytics/item-detail/itemDetailNames';
import { LDItemDetailAnalyticsController as controller } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { getItemDetailType } from '@/domain/listing/getItemDetailType';
import { useItemDetailData } from './ItemDetailDataContext';

/** What happens on the open item's page, told with the item and the way to it. */
export function useItemDetailAnalytics() {
  const { listing, screenParams } = useItemDetailData();
  const context = {
    sellerType: listing.owner?.profile?.sellerType,
    itemId: listing.id,
    listingId: listing.listingId,
    tileType: screenParams.tileType,
    originScreenName: screenParams.originScreenName,
    type: getItemDetailType(listing.fulfillmentDetails),
    sellerAdId: screenParams.sellerAd?.ldAdId,
  };
  const click = (name: string) => () => controller.trackItemDetailUIEventClick(name, context);
  const show = (name: string, elementType?: AnalyticsElementType) => () =>
    controller.trackItemDetailUIEventShow(name, context, { elementType });

  return {
    logBackClick: click(Element.Close),
    logHeaderShareClick: click(Element.ShareTop),
    logHeaderSaveClick: click(Element.SaveTop),
    logActionsSaveClick: click(Element.SaveBelow),
    logActionsShareClick: click(Element.ShareBelow),
    logReportClick: click(Element.Report),
    logUserProfileClick: click(Element.UserProfile),
    logAskClick: click(Element.Ask),
    logMakeOfferClick: click(Element.MakeOffer),
    logBuyNowClick: click(Element.BuyNow),
    logManageItemClick: click(Element.ManageItem),
    logChatClick: click(Element.Chat),
    logChatShow: show(Element.Chat),
    logClickToCallClick: click(Element.Call),
    logClickToCallShow: show(Element.Call),
    logPhotoClick: (index: number) => click(getAnalyticsElementNameForIndex(index))(),
    logPhotoSwipe: (index: number) =>
      controller.trackItemDetailSwipe(getAnalyticsElementNameForIndex(index), context),
    logGoodDealBadgeClick: click('GoodDealBadge'),
    logGoodDealBadgeShow: show('GoodDealBadge'),
    logPromotedClick: click(Element.Promoted),
    logPromotedShow: show(Element.Promoted),
    logVehicleVinShow: show(Element.VIN, AnalyticsElementType.Text),
    logPurchaseProtectionClick: click(Element.ProPurchaseProtectionLearnMore),
    logSeeMoreDescriptionClick: click(Element.SeeMoreDescription),
    logSeeLessDescriptionClick: click(Element.SeeLessDescription),
    logSeeMoreFeaturesClick: click(Element.SeeMoreFeatures),
    logSeeLessFeaturesClick: click(Element.SeeLessFeatures),
    logMapClick: click(Element.Map),
    logBusinessLocationClick: click(Element.Address),
    logWebsiteClick: click(Element.Website),
    logWebsiteShow: show(Element.Website),
    logShowHoursClick: click(Element.ShowHours),
    logShowHoursShow: show(Element.ShowHours),
    logHideHoursClick: click(Element.HideHours),
    logVehicleHistoryClick: click(Element.VehicleHistory),
    logVehicleHistoryShow: show(Element.VehicleHistory, AnalyticsElementType.Module),
    logItemUpsellClick: click('ItemUpsell'),
    logItemUpsellShow: show('ItemUpsell', AnalyticsElementType.Module),
  };
}
