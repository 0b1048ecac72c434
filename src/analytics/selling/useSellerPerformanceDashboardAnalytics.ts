import { logEvent } from '../logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import {
  SellerPerformanceDashboardElementName as Element,
  MyListingsEventNames,
  MyListingsScreenName,
} from './myListingsNames';

const { Click, Show } = AnalyticsActionType;
const { MyListings, MyListingsInsights } = MyListingsScreenName;

const log = (
  action: AnalyticsActionType,
  element: string,
  params: object = {},
  screen: string = MyListingsInsights,
) =>
  logEvent(MyListingsEventNames.SellingDashboardUIEvent, {
    ...buildUIEventParams(screen, element, AnalyticsElementType.Button, action),
    ...params,
  });

interface InsightEvent {
  insightCategory: string;
  listingCount: number;
}

const operations = {
  trackInsightsEntryPointClicked: () => log(Click, Element.Insights, {}, MyListings),
  trackInsightsEntryPointTooltipClicked: () => log(Click, Element.InsightsTooltip, {}, MyListings),
  trackPostEmptyState: (event: { clicked: boolean; isFullScreenEmptyState: boolean }) =>
    log(
      event.clicked ? Click : Show,
      event.isFullScreenEmptyState ? Element.EmptyStatePost : Element.ItemsPostedEmptyStatePost,
    ),
  trackCategoryFiltersShown: () => log(Show, Element.FilterCategory),
  trackCategoryFilterChanged: ({ categoryId }: { categoryId?: string }) =>
    log(Click, Element.FilterCategory, { category_id: categoryId }),
  trackChartTooltipClicked: ({ chartVariant }: { chartVariant: string }) =>
    log(Click, `${chartVariant}${Element.Tooltip}`),
  trackInsightShown: ({ insightCategory, listingCount }: InsightEvent) =>
    log(Show, insightCategory, { items_eligible: listingCount }),
  trackInsightClicked: ({
    insightCategory,
    listingCount,
    listingId,
  }: InsightEvent & { listingId?: string }) =>
    log(Click, insightCategory, { items_eligible: listingCount, listing_id: listingId }),
  trackInsightListingClicked: ({ listingId, screenName }: { listingId: string; screenName: string }) =>
    log(Click, 'Listing', { listing_id: listingId }, screenName),
};

/** What sellers look at and press on the way through their insights. */
export const useSellerPerformanceDashboardAnalytics = () => operations;
