import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PhotoAlbumType, PostFlowElement, PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDImagePicker } from '@/domain/photos/image-picker/LDImagePicker';
import { attemptNavigationToCamera } from '@/domain/photos/photoPermissions';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { OS } from '@/platform/device/os';
import type { LibraryAlbum, LibraryPhoto } from '@/platform/photos/photoLibrary';
import { ImagePickerSelectedPhotos } from './ImagePickerSelectedPhotos';
import { limitMessage, photoMessages as messages } from './photos.messages';
import { usePhotoSelection } from './usePhotoSelection';
import { useReturnToStep } from './useReturnToStep';

const { Click, Show } = AnalyticsActionType;
const { Albums, TakePhoto } = PostFlowStepOneElement;
const { trackPhotoAlbum, trackPhotoSelection } = LDPostFlowAnalyticsStep1;

const SCREEN_NAME = 'PostFlowImagePicker';
const PHOTO_GRID_PAGE_SIZE = OS === 'android' ? 30 : 60;
const testID = 'post-flow-select-photos-screen';

/** The phone's photos, from which a listing takes its own. */
export function PostFlowImagePicker() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const returnToStep = useReturnToStep();
  const { draftSelectedPhotos, setDraftSelectedPhotos, selectedPhotos, maxNumberOfPhotos, doneWithPhotos } =
    usePhotoSelection();
  const [album, setAlbum] = useState<PhotoAlbumType>(PhotoAlbumType.CameraRoll);

  const logShown = (shown: PhotoAlbumType) => {
    trackPhotoSelection(shown, PostFlowElement.Cancel, Show);
    trackPhotoSelection(shown, TakePhoto, Show);
    trackPhotoSelection(shown, PostFlowElement.Done, Show, draftSelectedPhotos.length);
  };
  useLogOnce(() => logShown(album));

  const selectOrDeselectPhoto = (photo: LibraryPhoto) => {
    const others = draftSelectedPhotos.filter(({ id }) => id !== photo.id);
    if (others.length < draftSelectedPhotos.length) setDraftSelectedPhotos(others);
    else if (others.length < maxNumberOfPhotos) setDraftSelectedPhotos([...others, photo]);
    else showToast({ title: formatMessage(limitMessage, { maxNumberOfPhotos }) });
  };
  const { run: finish, loading } = useAction(async () => {
    trackPhotoSelection(album, PostFlowElement.Done, Click, draftSelectedPhotos.length);
    await doneWithPhotos();
    returnToStep();
  });
  const cancel = () => {
    trackPhotoSelection(album, PostFlowElement.Cancel, Click);
    setDraftSelectedPhotos(selectedPhotos);
    returnToStep();
  };
  const takePhoto = () => {
    trackPhotoSelection(album, TakePhoto, Click);
    attemptNavigationToCamera(LDNavigableRoute.PostFlowCameraRoll, SCREEN_NAME);
  };
  const changeAlbum = (chosen?: LibraryAlbum) => {
    const next = chosen?.id ? PhotoAlbumType.OtherAlbum : PhotoAlbumType.CameraRoll;
    setAlbum(next);
    trackPhotoAlbum(Albums, Click);
    logShown(next);
  };

  return (
    <LDScreen safeAreaMode="all" screenName={SCREEN_NAME}>
      <LDFlex direction="column" grow={1} basis={0}>
        <LDImagePicker
          selectedPhotos={draftSelectedPhotos}
          onImagePickerItemPressed={selectOrDeselectPhoto}
          onCancel={cancel}
          onTakePhotoClicked={takePhoto}
          pageSize={PHOTO_GRID_PAGE_SIZE}
          onAlbumChange={changeAlbum}
          onAlbumModalOpen={() => {
            trackPhotoAlbum(PostFlowElement.Close, Show);
            trackPhotoAlbum(Albums, Show);
          }}
          onAlbumModalClose={() => trackPhotoAlbum(PostFlowElement.Close, Click)}
          baseTestID={testID}
        />
      </LDFlex>
      <LDMargin marginTopStep={4} direction="column" height={80}>
        <ImagePickerSelectedPhotos selectedPhotos={draftSelectedPhotos} baseTestID={testID} />
      </LDMargin>
      <LDMargin marginStep={4} marginTopStep={2} direction="column">
        <LDButton
          title={formatMessage(messages.done)}
          loading={loading}
          onClick={finish}
          baseTestID={`${testID}.done`}
        />
      </LDMargin>
    </LDScreen>
  );
}
