import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { CameraPicture } from '@/domain/photos/camera/CameraPicture';
import { cameraMessages as messages } from '@/domain/photos/camera/camera.messages';
import { useCameraView } from '@/domain/photos/camera/useCameraView';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Cropper } from '@/kit/native/Cropper';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDText } from '@/kit/native/LDText';
import { ImagePickerSelectedPhotos } from './ImagePickerSelectedPhotos';
import { PostFlowCameraBottomControls } from './PostFlowCameraBottomControls';
import { PostFlowCameraTopBar } from './PostFlowCameraTopBar';
import { usePhotoSelection } from './usePhotoSelection';

const testID = 'post-flow-camera-screen';
const { TakePhoto } = PostFlowStepOneElement;
const MARGIN = 20;

/** Takes the photos of a listing one after another. */
export function PostFlowCameraRoll() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { draftSelectedPhotos, setDraftSelectedPhotos, directoryPath } = usePhotoSelection();
  const camera = useCameraView({
    startsWithBackCamera: true,
    directoryPath,
    onPhoto: (photo) => setDraftSelectedPhotos([...draftSelectedPhotos, { ...photo, isStored: true }]),
  });
  const side = useWindowDimensions().width - 2 * MARGIN;
  useLogOnce(() => LDPostFlowAnalyticsStep1.trackCamera(TakePhoto, AnalyticsActionType.Show));

  const capture = () => {
    LDPostFlowAnalyticsStep1.trackCamera(TakePhoto, AnalyticsActionType.Click);
    camera.capture();
  };

  return (
    <LDScreen
      safeAreaMode="all"
      screenName="PostFlowCameraRoll"
      backgroundColor="alwaysDark"
      forceStatusBarTint="light"
    >
      <PostFlowCameraTopBar
        isBackCamera={camera.isBackCamera}
        setIsBackCamera={camera.setIsBackCamera}
        flashLightMode={camera.flash}
        setFlashLightMode={camera.setFlash}
        isFlashLightSupported={camera.isFlashSupported}
        baseTestID={testID}
      />
      <Box cx={styles.preview}>
        <CameraPicture {...camera} />
        {draftSelectedPhotos.length === 0 && (
          <Cropper window={{ width: side, height: side }} withGrid={false} />
        )}
        {camera.isCapturing && (
          <Box cx={styles.busy}>
            <LDActivityIndicator size="large" />
          </Box>
        )}
      </Box>
      <Box cx={styles.photos}>
        <ImagePickerSelectedPhotos
          selectedPhotos={draftSelectedPhotos}
          textColor="alwaysLight"
          baseTestID={testID}
        />
        {draftSelectedPhotos.length === 0 && (
          <LDText color="alwaysLight">{formatMessage(messages.coverHint)}</LDText>
        )}
      </Box>
      <PostFlowCameraBottomControls
        onCaptureButtonClicked={capture}
        enabledCaptureButton={camera.canCapture}
        baseTestID={testID}
      />
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing, palette }) => ({
  preview: { flex: 1, overflow: 'hidden' },
  busy: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.background.overlay,
  },
  photos: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), height: 64 },
}));
