import type { EventParams } from '../logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import { AnalyticsPostFlowStep } from './AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from './LDPostFlowAnalyticsController';
import { type PhotoAlbumType, PostFlowElement, PostFlowStepOneElement } from './postFlowNames';

const { Click, EndEditing, Show } = AnalyticsActionType;
const { Button, TextField } = AnalyticsElementType;

/** The pages of the step are named after it, each with an ending of its own. */
const log =
  (pageEnding: string) =>
  (
    elementName: string,
    elementType: AnalyticsElementType,
    actionType: AnalyticsActionType,
    params?: EventParams,
  ): void => {
    const screenName = LDPostFlowAnalyticsController.screenNameForStep(AnalyticsPostFlowStep.Step1);
    LDPostFlowAnalyticsController.logUIEventWithParams({
      ...buildUIEventParams(`${screenName}${pageEnding}`, elementName, elementType, actionType),
      ...params,
    });
  };

const logOnStep = log('');

const trackPhotosAfterSelectionEvent = (
  elementType: AnalyticsElementType,
  elementName: string,
  actionType: AnalyticsActionType,
  uri?: string,
  uuid?: string,
): void => logOnStep(elementName, elementType, actionType, { uri, uuid });

/** Step 1 of posting: photos and title. */
export const LDPostFlowAnalyticsStep1 = {
  trackPhotosAfterSelectionEvent,
  trackPhotosAfterSelectionClickEvent: (
    elementType: AnalyticsElementType,
    elementName: string,
    uri?: string,
    uuid?: string,
  ): void => trackPhotosAfterSelectionEvent(elementType, elementName, Click, uri, uuid),
  trackPhotosAfterSelectionShowEvent: (elementType: AnalyticsElementType, elementName: string): void =>
    trackPhotosAfterSelectionEvent(elementType, elementName, Show),

  trackPhotoAlbum: (elementName: string, actionType: AnalyticsActionType): void =>
    log('_SelectAlbum')(elementName, Button, actionType),
  trackPhotoSelection: (
    source: PhotoAlbumType,
    elementName: string,
    actionType: AnalyticsActionType,
    numPhotos?: number,
  ): void => log(`_${source}`)(elementName, Button, actionType, { num_photos: numPhotos }),
  trackCamera: (elementName: string, actionType: AnalyticsActionType, numPhotos?: number): void =>
    log('_TakePhoto')(elementName, Button, actionType, { num_photos: numPhotos }),
  trackPhotoEdit: (elementName: string, actionType: AnalyticsActionType, uri?: string, uuid?: string): void =>
    log('_EditPhoto')(elementName, Button, actionType, { uri, uuid }),

  trackNext: (itemTitle: string | undefined, numPhotos: number): void =>
    logOnStep(PostFlowElement.Next, Button, Click, { num_photos: numPhotos, item_title: itemTitle }),
  trackDidEndEditingTitle: (itemTitle: string | undefined): void =>
    logOnStep(PostFlowStepOneElement.TitleName, TextField, EndEditing, { item_title: itemTitle }),
};
