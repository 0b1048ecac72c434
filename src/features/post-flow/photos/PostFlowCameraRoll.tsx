import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { Cropper } from '@/kit/native/Cropper';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDText } from '@/kit/native/LDText';
import { useAppState } from '@/platform/appState';
import { type CameraHandle, CameraView, hasFlash } from '@/platform/CameraView';
import { cameraMessages as messages } from './camera.messages';
import { ImagePickerSelectedPhotos } from './ImagePickerSelectedPhotos';
import { PostFlowCameraBottomControls } from './PostFlowCameraBottomControls';
import { type FlashMode, PostFlowCameraTopBar } from './PostFlowCameraTopBar';
import { usePhotoSelection } from './usePhotoSelection';

const testID = 'post-flow-camera-screen';
const { TakePhoto } = PostFlowStepOneElement;
const MARGIN = 20;

/** Takes the photos of a listing one after another. */
export function PostFlowCameraRoll() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { showToast } = useProvideToast();
  const { draftSelectedPhotos, setDraftSelectedPhotos, directoryPath } = usePhotoSelection();
  const camera = useRef<CameraHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [isBackCamera, setIsBackCamera] = useState(true);
  const [flash, setFlash] = useState<FlashMode>('auto');
  const isFocused = useIsFocused();
  const isActive = useAppState() === 'active' && isFocused;
  const { width } = useWindowDimensions();
  const position = isBackCamera ? 'back' : 'front';
  useLogOnce(() => LDPostFlowAnalyticsStep1.trackCamera(TakePhoto, AnalyticsActionType.Show));

  const { run: capture, loading: isCapturing } = useSingleAction(async () => {
    LDPostFlowAnalyticsStep1.trackCamera(TakePhoto, AnalyticsActionType.Click);
    try {
      const uri = await camera.current?.takePicture();
      if (!uri) return;
      const photo = await LDCameraRoll.saveToCameraRoll({ uri, directoryPath });
      setDraftSelectedPhotos([...draftSelectedPhotos, { ...photo, isStored: true }]);
    } catch {
      showToast({ title: formatMessage(messages.unavailable) });
    }
  });

  return (
    <LDScreen
      safeAreaMode="all"
      screenName="PostFlowCameraRoll"
      backgroundColor="alwaysDark"
      forceStatusBarTint="light"
    >
      <PostFlowCameraTopBar
        isBackCamera={isBackCamera}
        setIsBackCamera={setIsBackCamera}
        flashLightMode={flash}
        setFlashLightMode={setFlash}
        isFlashLightSupported={hasFlash(position)}
        baseTestID={testID}
      />
      <Box cx={styles.preview}>
        <CameraView
          ref={camera}
          position={position}
          flash={flash}
          isActive={isActive}
          onReady={() => setIsReady(true)}
        />
        {draftSelectedPhotos.length === 0 && <Cropper side={width - 2 * MARGIN} withGrid={false} />}
        {isCapturing && (
          <Box cx={styles.busy}>
            <LDActivityIndicator size="large" />
          </Box>
        )}
      </Box>
      <Box cx={styles.photos}>
        <ImagePickerSelectedPhotos selectedPhotos={draftSelectedPhotos} baseTestID={testID} />
        {draftSelectedPhotos.length === 0 && (
          <LDText color="alwaysLight">{formatMessage(messages.coverHint)}</LDText>
        )}
      </Box>
      <PostFlowCameraBottomControls
        onCaptureButtonClicked={capture}
        enabledCaptureButton={isActive && isReady && !isCapturing}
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
