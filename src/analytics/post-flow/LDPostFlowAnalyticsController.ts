import { parseCategoryId } from '@/config/categories/parseCategoryId';
import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { categoryParams } from '../categoryParams';
import { LdAnalyticsApp } from '../LdAnalyticsApp';
import { type EventParams, logEvent } from '../logEvent';
import { listingCategoryParams, type ReportedListing } from '../reportedListing';
import {
  AnalyticsActionType,
  AnalyticsElementType,
  buildClickEventParams,
  buildUIEventParams,
  EVENT_MAX_VALUE_LENGTH,
} from '../uiEvent';
import { AnalyticsPostFlowStep, navigationStepToAnalyticsStep } from './AnalyticsPostFlowStep';
import type { PostFlowStep } from './PostFlowStep';
import {
  PostFlowElement,
  PostFlowScreenName,
  PostFlowStepFiveElement,
  PostFlowStepFourElement,
} from './postFlowNames';

const { Show } = AnalyticsActionType;
const { Button, Dialogue } = AnalyticsElementType;
const { Step1, Step2, Step3, Step4, Step4_5, Step5 } = AnalyticsPostFlowStep;

const postingScreens: Record<AnalyticsPostFlowStep, PostFlowScreenName> = {
  [Step1]: PostFlowScreenName.PostItem1_Photo,
  [Step2]: PostFlowScreenName.PostItem2_Details,
  [Step3]: PostFlowScreenName.PostItem3_Price,
  [Step4]: PostFlowScreenName.PostItem4_Delivery,
  [Step4_5]: PostFlowScreenName.PostItem4_FinishPPPSubs,
  [Step5]: PostFlowScreenName.PostItem5_AfterPost,
};

const editingScreens: Record<AnalyticsPostFlowStep, PostFlowScreenName> = {
  [Step1]: PostFlowScreenName.EditItem1_Photo,
  [Step2]: PostFlowScreenName.EditItem2_Details,
  [Step3]: PostFlowScreenName.EditItem3_Price,
  [Step4]: PostFlowScreenName.EditItem4_Delivery,
  [Step4_5]: PostFlowScreenName.EditItem4_FinishPPPSubs,
  [Step5]: PostFlowScreenName.EditItem5_AfterPost,
};

type PostedListing = {
  packageSize?: string | null;
  isEditing: boolean;
  isCategorizationEnforced: boolean;
  sellerType?: string | null;
  /** Attributes as JSON text. */
  otherAttributes?: string;
};

type FailedListing = {
  isEditing: boolean;
  listingId?: string | null;
  coverPhotoUuid?: string | null;
  totalPhotoCount: number;
  photosWithUuidCount: number;
  uuids: readonly string[];
  title?: string | null;
  categoryId?: string | null;
  error?: string;
};

/** The one flow that can be open at a time. */
const flow = {
  isEditing: false,
  sessionId: undefined as string | undefined,
  categoryId: undefined as string | undefined,
  isCategorizationEnforced: false,
};

const withSession = (params: EventParams): EventParams => ({ ...params, flow_session_id: flow.sessionId });

const screenNameForStep = (step: AnalyticsPostFlowStep): PostFlowScreenName =>
  (flow.isEditing ? editingScreens : postingScreens)[step];

const logUIEventWithParams = (
  params: EventParams,
  eventName = flow.isEditing ? 'editflow_ui_event' : 'postflow_ui_event',
): void => logEvent(eventName, withSession(params));

/** What tells the attribution service that a new listing spreads. */
const attributedElements: Readonly<Partial<Record<string, string>>> = {
  [PostFlowStepFiveElement.Share]: 'item_shared',
  [PostFlowStepFourElement.Save]: 'location_set',
};

const trackUIEventWithCategory = (eventParams: EventParams, eventName?: string): void => {
  const params = {
    ...eventParams,
    categorization_enforced: String(flow.isCategorizationEnforced),
    ...categoryParams(flow.categoryId),
  };
  const attributedName = attributedElements[String(eventParams.element_name)];
  if (attributedName && !flow.isEditing) logAppsflyerEvent(attributedName, withSession(params));
  logUIEventWithParams(params, eventName);
};

export const LDPostFlowAnalyticsController = {
  setIsEditing: (isEditing: boolean): void => {
    flow.isEditing = isEditing;
  },
  setPostFlowSessionId: (sessionId: string | undefined): void => {
    flow.sessionId = sessionId;
  },
  /** Call it with every change of the draft, also with its start: the last posting's category would stay. */
  setCategoryId: (categoryId: string | undefined): void => {
    flow.categoryId = categoryId;
  },
  setCategorizationEnforced: (isEnforced: boolean): void => {
    flow.isCategorizationEnforced = isEnforced;
  },

  screenNameForStep,
  screenNameForNavigationStep: (step: PostFlowStep): PostFlowScreenName =>
    screenNameForStep(navigationStepToAnalyticsStep[step]),
  logUIEventWithParams,
  trackUIEventWithCategory,

  trackViewedPostFlowStep: (step: AnalyticsPostFlowStep, screenRoute: string): void => {
    const screenName = screenNameForStep(step);
    LdAnalyticsApp.trackScreenView(screenName, screenRoute);
    logUIEventWithParams({ screen_name: screenName, screen_route: screenRoute, action_type: Show });
  },

  trackClickEvent: (
    step: AnalyticsPostFlowStep,
    elementType: AnalyticsElementType,
    elementName: string,
    subElementName?: string,
  ): void =>
    logUIEventWithParams({
      ...buildClickEventParams(screenNameForStep(step), elementName, elementType),
      sub_element_name: subElementName,
    }),

  trackViewedDiscardEditsDialog: (step: AnalyticsPostFlowStep): void =>
    trackUIEventWithCategory(
      buildUIEventParams(screenNameForStep(step), PostFlowElement.DiscardEditsDialog, Dialogue, Show),
    ),
  trackCanceledDiscardEditsDialog: (step: AnalyticsPostFlowStep): void =>
    trackUIEventWithCategory(buildClickEventParams(screenNameForStep(step), PostFlowElement.Cancel, Button)),

  trackOnExit: (step: AnalyticsPostFlowStep, itemTitle: string | undefined, numPhotos: number): void => {
    const elementName = flow.isEditing ? PostFlowElement.Discard : PostFlowElement.Close;
    logUIEventWithParams({
      ...buildClickEventParams(screenNameForStep(step), elementName, Button),
      item_title: itemTitle,
      num_photos: numPhotos,
    });
  },

  trackSuccessfulCreateOrUpdateListing: (listing: ReportedListing, posted: PostedListing): void => {
    const { buyItNowEnabled, shippingEnabled } = listing.fulfillmentDetails ?? {};
    const params = withSession({
      listing_id: listing.listingId,
      item_id: listing.id?.toString(),
      ...listingCategoryParams(listing),
      firm_price: String(listing.isFirmOnPrice ?? false),
      price: listing.price ?? '',
      package_size: posted.packageSize,
      buy_now_enabled: String(buyItNowEnabled ?? false),
      is_shippable: String(shippingEnabled ?? false),
      location: listing.locationDetails?.locationName,
      photos_uploaded: listing.photos?.length ?? 0,
      categorization_enforced: String(posted.isCategorizationEnforced),
      seller_type: posted.sellerType,
      other_attributes: posted.otherAttributes,
    });
    const eventName = posted.isEditing ? 'item_edited' : 'item_posted';
    logEvent(eventName, params);
    logBrazeEvent(eventName, params);
    logAppsflyerEvent(shippingEnabled && !posted.isEditing ? 'shipping_item_posted' : eventName, params);
  },

  trackFailedToCreateOrUpdateListing: (failed: FailedListing): void => {
    const [first, second, third] = parseCategoryId(failed.categoryId);
    logEvent(
      failed.isEditing ? 'item_edited_failed' : 'item_posted_failed',
      withSession({
        listing_id: failed.listingId,
        cover_photo_uuid: failed.coverPhotoUuid ?? 'missing',
        total_photo_count: failed.totalPhotoCount,
        photos_with_uuid_count: failed.photosWithUuidCount,
        uuids: failed.uuids.join(),
        title: failed.title,
        category_id_L1: first,
        category_id_L2: second,
        category_id_L3: third,
        error: (failed.error ?? '').slice(0, EVENT_MAX_VALUE_LENGTH),
      }),
    );
  },
};
