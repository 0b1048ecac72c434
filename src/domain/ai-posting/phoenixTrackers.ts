import { type EventParams, logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import type { LocationDetails } from '../location/LocationDetails';
import {
  type PhoenixPostFlowElementName,
  PhoenixPostFlowEventNames,
  PhoenixPostFlowScreenNames,
} from './phoenixNames';

const { PostFlowScreen, PostFlowItemForm } = PhoenixPostFlowScreenNames;
const { Button, Modal } = AnalyticsElementType;

/** Parameters of the caller win over those that the kind of event has by itself. */
const tracker =
  (action: AnalyticsActionType, elementType: AnalyticsElementType, screenName: string) =>
  (element: PhoenixPostFlowElementName, params: EventParams = {}) =>
    logEvent(PhoenixPostFlowEventNames.UIEvent, {
      ...buildUIEventParams(screenName, element, elementType, action),
      ...params,
    });

/** What people do while they post camera first. */
export const phoenixTrackers = {
  trackPhoenixUIClickEvent: tracker(AnalyticsActionType.Click, Button, PostFlowScreen),
  trackPhoenixUIDeleteEvent: tracker(AnalyticsActionType.Delete, Button, PostFlowScreen),
  trackPhoenixUIPreviewEvent: tracker(AnalyticsActionType.Preview, Button, PostFlowScreen),
  trackPhoenixUIReorderEvent: tracker(AnalyticsActionType.Reorder, Button, PostFlowScreen),
  trackPhoenixUISetCoverImageEvent: tracker(AnalyticsActionType.SetCoverImage, Button, PostFlowScreen),
  trackPhoenixUIFinishedLoadingEvent: tracker(AnalyticsActionType.Load, Modal, PostFlowItemForm),
  trackPhoenixUIExpandEvent: tracker(AnalyticsActionType.Expand, Modal, PostFlowItemForm),
  trackPhoenixUICollapseEvent: tracker(AnalyticsActionType.Collapse, Modal, PostFlowItemForm),
  trackPhoenixUICloseEvent: tracker(AnalyticsActionType.Close, Modal, PostFlowItemForm),
  trackPhoenixUIShowEvent: tracker(AnalyticsActionType.Show, Modal, PostFlowItemForm),
};

export const getAnalyticLocation = (location: LocationDetails | undefined): EventParams => ({
  suggested_location_name: location?.locationName,
  suggested_location_zipcode: location?.zipcode,
  suggested_location_lat: location?.lat,
  suggested_location_lon: location?.lon,
});
