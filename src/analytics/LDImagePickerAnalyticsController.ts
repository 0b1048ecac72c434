import { type EventParams, logEvent } from './logEvent';
import { AnalyticsActionType, AnalyticsElementType } from './uiEvent';

export enum LDImagePickerLoadingStep {
  Started,
  Done,
  Failed,
}

const track = (params: EventParams): void => logEvent('ld_image_picker_ui_event', params);

const trackClickOn = (elementType: AnalyticsElementType) => (params: EventParams) =>
  track({ ...params, action_type: AnalyticsActionType.Click, element_type: elementType });

export const LDImagePickerAnalyticsController = {
  track,
  trackCellEvent: trackClickOn(AnalyticsElementType.Cell),
  trackClickEvent: trackClickOn(AnalyticsElementType.Button),
};
