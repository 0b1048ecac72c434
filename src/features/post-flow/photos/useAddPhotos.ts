import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowScreenName } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { attemptNavigationToCamera, attemptNavigationToPhotoGallery } from '@/domain/photos/photoPermissions';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

const logClick = (element: string) =>
  LDPostFlowAnalyticsStep1.trackPhotosAfterSelectionClickEvent(AnalyticsElementType.Button, element);

const ways = {
  takePhoto: (element: string) => {
    logClick(element);
    attemptNavigationToCamera(LDNavigableRoute.PostFlowCameraRoll, PostFlowScreenName.PostItem1_Photo);
  },
  selectPhoto: (element: string) => {
    logClick(element);
    attemptNavigationToPhotoGallery(
      LDNavigableRoute.PostFlowImagePicker,
      undefined,
      PostFlowScreenName.PostItem1_Photo,
    );
  },
};

/** The camera and the phone's photos, by the element that opens them. */
export const useAddPhotos = () => ways;
