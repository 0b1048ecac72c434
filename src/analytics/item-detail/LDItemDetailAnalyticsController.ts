import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { type EventParams, logEvent } from '../logEvent';
import { type Maybe, toEventParams } from '../toEventParams';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import {
  BuyerEngagementType,
  ItemDetailAppsFlyerEventName,
  ItemDetailElementName,
  ItemDetailEventName,
  ItemDetailScreenNames,
  type ItemDetailType,
} from './itemDetailNames';

/** The item, and how the person came to it. */
type ItemContext = Maybe<{
  sellerType: string;
  itemId: string | number;
  listingId: string;
  tileType: string;
  originScreenName: string;
  type: ItemDetailType;
  sellerAdId: string;
}>;

type BuyerEvent = { engagementType: BuyerEngagementType } & Maybe<{
  itemId: string;
  listingId: string;
  buyerId: string;
  sellerId: string;
  sellerType: string;
  type: ItemDetailType;
  tileType: string;
  fullPrice: boolean;
  price: string;
  buynowEnabled: boolean;
  categoryL1: string;
  categoryL2: string;
  offerPrice: string;
}>;

type ItemVisit = Maybe<{
  listingId: string;
  buyerId: string;
  sellerId: string;
  sellerType: string;
  type: string;
  price: string;
  categoryL1: string;
  categoryL2: string;
  originScreenName: string;
  originTileType: string;
  originTileId: string;
  feedTilePosition: number;
  searchId: string;
  moduleId: string;
  impressionId: string;
}>;

type ItemView = ItemVisit & Maybe<{ buynowEnabled: boolean; userType: string }>;

type ItemDwellTime = ItemVisit & Maybe<{ searchSessionId: string }> & { timeSpentOnItemDetails: number };

const { Button, Carousel, Dialogue, Screen } = AnalyticsElementType;
const { Click, Close, Show, Swipe } = AnalyticsActionType;
const { ItemDetail, ImageGallery } = ItemDetailScreenNames;

const withCategory = ({
  categoryL1,
  categoryL2,
  ...fields
}: EventParams & { categoryL1?: string | null; categoryL2?: string | null }): EventParams => ({
  ...toEventParams(fields),
  category_id_L1: categoryL1,
  category_id_L2: categoryL2,
});

const itemParams = ({ itemId, ...context }: ItemContext): EventParams => ({
  ...toEventParams(context),
  item_id: itemId?.toString(),
});

/** The clicks that tell what an advertisement was worth. */
const attributedClicks: Readonly<Partial<Record<string, string>>> = {
  [ItemDetailElementName.Ask]: ItemDetailAppsFlyerEventName.ItemDetailAskClick,
  [ItemDetailElementName.ShareTop]: ItemDetailAppsFlyerEventName.ItemDetailShareClick,
  [ItemDetailElementName.ShareBelow]: ItemDetailAppsFlyerEventName.ItemDetailShareClick,
  [ItemDetailElementName.MakeOffer]: ItemDetailAppsFlyerEventName.ItemDetailBidClick,
  [ItemDetailElementName.BuyNow]: ItemDetailAppsFlyerEventName.ItemDetailBidClick,
};

type Details = { elementType?: AnalyticsElementType; extraParams?: EventParams };

const trackOn =
  (
    screenName: ItemDetailScreenNames,
    actionType: AnalyticsActionType,
    usualType: AnalyticsElementType,
    attributedNames: typeof attributedClicks = {},
  ) =>
  (
    elementName: string,
    context: ItemContext,
    { elementType = usualType, extraParams }: Details = {},
  ): void => {
    const params = {
      ...buildUIEventParams(screenName, elementName, elementType, actionType),
      ...extraParams,
      ...itemParams(context),
    };
    const attributedName = attributedNames[elementName];
    if (attributedName) logAppsflyerEvent(attributedName, params);
    logEvent(ItemDetailEventName.ItemDetailUiEvent, params);
  };

/** A buyer's step goes to the marketing service too, and to attribution if it is one of these. */
const trackBuyerStep =
  (eventName: string, attributed: readonly BuyerEngagementType[]) =>
  (elementName: string, event: BuyerEvent): void => {
    const params = {
      ...buildUIEventParams(ItemDetail, elementName, Button, Click),
      ...withCategory({ ...event, offerPrice: event.offerPrice || undefined }),
    };
    logEvent(eventName, params);
    logBrazeEvent(eventName, params);
    if (attributed.includes(event.engagementType)) logAppsflyerEvent(eventName, params);
  };

const { AskFreeform, AskSuggested, Call, MakeLocalOffer } = BuyerEngagementType;

export const LDItemDetailAnalyticsController = {
  trackItemDetailUIEventClick: trackOn(ItemDetail, Click, Button, attributedClicks),
  trackItemDetailUIEventShow: trackOn(ItemDetail, Show, Button),
  trackItemDetailSwipe: trackOn(ItemDetail, Swipe, Carousel),
  trackImageGalleryUIEventClick: trackOn(ImageGallery, Click, Button),
  trackImageGalleryUIEventShow: trackOn(ImageGallery, Show, Button),
  trackImageGallerySwipe: trackOn(ImageGallery, Swipe, Carousel),

  trackBuyerEngagementMade: trackBuyerStep(ItemDetailEventName.BuyerEngagementMade, [
    AskSuggested,
    AskFreeform,
  ]),
  trackBuyerOfferMade: trackBuyerStep(ItemDetailEventName.BuyerOfferMade, [
    AskSuggested,
    AskFreeform,
    MakeLocalOffer,
    Call,
  ]),

  trackItemViewed: (view: ItemView): void =>
    logEvent(ItemDetailEventName.ItemViewed, {
      ...buildUIEventParams(ItemDetail, '', Dialogue, Show),
      ...withCategory(view),
    }),

  trackItemDetailDwellTime: (visit: ItemDwellTime): void =>
    logEvent(ItemDetailEventName.ItemDetailUiEvent, {
      ...buildUIEventParams(ItemDetail, ItemDetail, Screen, Close),
      ...withCategory(visit),
    }),
};
