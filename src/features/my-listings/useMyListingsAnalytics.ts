import { logEvent } from '@/analytics/logEvent';
import {
  MyListingsScreenElement as Element,
  LISTINGS_SEARCH_PERFORMED,
  MY_LISTINGS_DASHBOARD_UI_EVENT,
  MyListingsScreenName,
} from '@/analytics/selling/myListingsNames';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';
import { MyListingsListItemActionType as Action, mapActionTypeToElementName } from './list/rowActionTypes';

const { Button, ListItem, TextField } = AnalyticsElementType;

const click =
  (element: Element, type: AnalyticsElementType = Button) =>
  () =>
    logEvent(
      MY_LISTINGS_DASHBOARD_UI_EVENT,
      buildClickEventParams(MyListingsScreenName.MyListings, element, type),
    );

const clickListing =
  (element: Element, type: AnalyticsElementType = Button) =>
  (listingId: string) =>
    logEvent(MY_LISTINGS_DASHBOARD_UI_EVENT, {
      ...buildClickEventParams(MyListingsScreenName.MyListings, element, type),
      listing_id: listingId,
    });

const clickAction = (action: Action) => clickListing(mapActionTypeToElementName(action));

const operations = {
  logEditButtonClicked: click(Element.Edit),
  logEditCancelButtonClicked: click(Element.EditCancel),
  logEditSelectAllClicked: click(Element.EditSelectAll),
  logEditArchiveClicked: click(Element.EditArchive),
  logEditUnarchiveClicked: click(Element.EditUnarchive),
  logListingClicked: clickListing(Element.Listing, ListItem),
  logArchiveSwipeClicked: clickListing(Element.ArchiveSwipe),
  logUnarchiveSwipeClicked: clickListing(Element.UnarchiveSwipe),
  logMarkSoldClicked: clickAction(Action.MarkSold),
  logSellFasterClicked: clickAction(Action.SellFaster),
  logShareClicked: clickAction(Action.Share),
  logSellAnotherClicked: clickAction(Action.SellAnother),
  logArchiveClicked: clickAction(Action.Archive),
  logUnarchiveClicked: clickAction(Action.Unarchive),
  logRateBuyerClicked: clickAction(Action.RateBuyer),
  logBusinessPromoteClick: click(Element.BusinessPromote),
  logBusinessRemovePromotionClick: click(Element.BusinessRemovePromotion),
  logEmptyStatePostButtonClicked: click(Element.EmptyStatePost),
  logResetFiltersButtonClicked: click(Element.ResetFilters),
  logSearchFocused: click(Element.ListingsSearch, TextField),
  logFilterOpened: click(Element.MyListingsFilter),
  logFiltersApplied: click(Element.ApplyFilters),
  logSearchPerformed: () =>
    logEvent(LISTINGS_SEARCH_PERFORMED, { screen_name: MyListingsScreenName.MyListings }),
  logPostButtonClicked: click(Element.Post),
};

/** Analytics of what sellers press among their listings. */
export const useMyListingsAnalytics = () => operations;
