import { useRoute } from '@react-navigation/native';
import { logEvent } from '@/analytics/logEvent';
import { ownNames, type ValueOf } from '@/analytics/ownNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';

const ImageSearchUIEvent = 'image_search_ui_event';

const ImageSearchScreenElement = ownNames(
  'CameraEntryPoint',
  'CameraTakePhoto',
  'CameraRollPhoto',
  'CameraPermissionAccepted',
  'CameraPermissionDeclined',
  'CameraRollPermissionAccepted',
  'CameraRollPermissionDeclined',
  'ImageSearchOverlay',
);

/** Analytics of searching by photo. All events name the search that they led to. */
export function useImageSearchAnalytics() {
  const { name: screen_name } = useRoute();
  const click = (elementName: ValueOf<typeof ImageSearchScreenElement>) => (searchId?: string) =>
    logEvent(ImageSearchUIEvent, {
      screen_name,
      element_name: elementName,
      element_type: AnalyticsElementType.Button,
      action_type: AnalyticsActionType.Click,
      search_id: searchId,
    });
  return {
    logCameraEntryPointClicked: click('CameraEntryPoint'),
    logTakePhotoClicked: click('CameraTakePhoto'),
    logCameraRollPhotoClicked: click('CameraRollPhoto'),
    logCameraPermissionAccepted: click('CameraPermissionAccepted'),
    logCameraPermissionDeclined: click('CameraPermissionDeclined'),
    logCameraRollPermissionAccepted: click('CameraRollPermissionAccepted'),
    logCameraRollPermissionDeclined: click('CameraRollPermissionDeclined'),
    logImageSearchOverlayShown: () =>
      logEvent(ImageSearchUIEvent, {
        screen_name,
        element_name: ImageSearchScreenElement.ImageSearchOverlay,
        element_type: AnalyticsElementType.Dialogue,
        action_type: AnalyticsActionType.Show,
      }),
  };
}
