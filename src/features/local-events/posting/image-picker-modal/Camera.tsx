import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CameraPicture } from '@/domain/photos/camera/CameraPicture';
import { cameraMessages } from '@/domain/photos/camera/camera.messages';
import { type FlashMode, flashLights } from '@/domain/photos/camera/flashLights';
import { useCameraView } from '@/domain/photos/camera/useCameraView';
import { CameraPermission } from '@/domain/photos/full-screen-camera/CameraPermission';
import { useCameraPermission } from '@/domain/photos/full-screen-camera/useCameraPermission';
import { Screen } from '@/frame/Screen';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { AutoFlash } from '@/kit/core/icons/AutoFlash';
import { CameraRollOutlined } from '@/kit/core/icons/CameraRollOutlined';
import { Flash } from '@/kit/core/icons/Flash';
import { FlipCamera } from '@/kit/core/icons/FlipCamera';
import { NoFlash } from '@/kit/core/icons/NoFlash';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { CaptureButton } from './CaptureButton';
import { useImagePickerModalContext } from './ImagePickerModalContext';
import { imagePickerModalMessages as messages } from './imagePickerModal.messages';
import { PreviewList } from './PreviewList';

interface CameraProps {
  onGalleryPress: () => void;
  /** Directory where the photos are kept. */
  directoryPath: string;
  onCancel?: () => void;
  onTakePhoto?: () => void;
  onFlashLight?: (mode: FlashMode) => void;
  onRotate?: () => void;
  /** Hears how many photos had been chosen before. */
  onDone?: (count: number) => void;
  onCameraRoll?: () => void;
  testId?: string;
}

const flashIcons = { auto: AutoFlash, on: Flash, off: NoFlash };

/** Camera of the picker. */
export function Camera({
  onGalleryPress,
  directoryPath,
  onCancel,
  onTakePhoto,
  onFlashLight,
  onRotate,
  onDone,
  onCameraRoll,
  testId = 'Camera',
}: CameraProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { palette } = useTheme();
  const { alwaysLight } = palette.common;
  const { bottom } = useSafeAreaInsets();
  const { selectedPhotos, limit, loading, ...picker } = useImagePickerModalContext();
  const hasPermission = useCameraPermission();

  const complete: typeof picker.onComplete = (photo) => {
    onDone?.(selectedPhotos.length);
    picker.onComplete(photo);
  };
  const camera = useCameraView({
    startsWithBackCamera: true,
    directoryPath,
    onPhoto: (file) => {
      const photo = { ...file, isStored: false };
      picker.onSelectPhoto(photo);
      if (limit === 1) complete(photo);
    },
  });
  const isBusy = camera.isCapturing || loading;
  const FlashIcon = flashIcons[camera.flash];

  return (
    <Screen name="Camera" StatusBarProps={{ barStyle: 'light-content' }} cx={styles.root} testId={testId}>
      <Box cx={styles.header}>
        <ButtonBase
          onClick={() => {
            onCancel?.();
            picker.onCancel();
          }}
          cx={styles.text}
          testId="CancelButton"
        >
          <Text variant="secondaryBody1" cx={styles.light}>
            {formatMessage(messages.cameraCancel)}
          </Text>
        </ButtonBase>
        <Box cx={styles.tools}>
          <IconButton
            aria-label={formatMessage(cameraMessages.flip)}
            onClick={() => {
              onRotate?.();
              camera.setIsBackCamera(!camera.isBackCamera);
            }}
            testId="FlipCameraButton"
          >
            <FlipCamera htmlColor={alwaysLight} />
          </IconButton>
          {camera.isFlashSupported && (
            <IconButton
              aria-label={formatMessage(flashLights[camera.flash].label)}
              onClick={() => {
                const { next } = flashLights[camera.flash];
                onFlashLight?.(next);
                camera.setFlash(next);
              }}
              testId="FlashButton"
            >
              <FlashIcon htmlColor={camera.flash === 'on' ? palette.warning.main : alwaysLight} />
            </IconButton>
          )}
        </Box>
      </Box>
      <Box cx={styles.picture}>
        {hasPermission === false && <CameraPermission />}
        {hasPermission && <CameraPicture {...camera} />}
        {hasPermission && !camera.isMissing && (loading || !camera.canCapture) && (
          <Box cx={styles.waiting}>
            <Spinner size={36} testId="Spinner" />
          </Box>
        )}
      </Box>
      {limit > 1 && (
        <PreviewList photos={selectedPhotos} limit={limit} onPreview={picker.onPreview} mode="light" />
      )}
      <Box cx={[styles.footer, bottom === 0 && styles.edge]}>
        <ButtonBase
          disabled={isBusy}
          onClick={() => {
            onCameraRoll?.();
            onGalleryPress();
          }}
          cx={styles.cell}
          testId="GalleryButton"
        >
          <CameraRollOutlined fontSize="large" htmlColor={alwaysLight} />
          <Text variant="secondaryBody2" cx={styles.light}>
            {formatMessage(messages.cameraRoll)}
          </Text>
        </ButtonBase>
        <Box cx={styles.cell}>
          <CaptureButton
            disabled={!hasPermission || !camera.canCapture || loading}
            onPress={() => {
              onTakePhoto?.();
              void camera.capture();
            }}
          />
        </Box>
        <ButtonBase disabled={isBusy} onClick={() => complete()} cx={styles.cell} testId="DoneButton">
          <Text variant="primaryBody1" cx={styles.light}>
            {formatMessage(messages.cameraDone)}
          </Text>
        </ButtonBase>
      </Box>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  root: { backgroundColor: palette.common.alwaysDark },
  light: { color: palette.common.alwaysLight },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing(2),
  },
  text: { minHeight: touchTarget, justifyContent: 'center' },
  tools: { flexDirection: 'row', gap: spacing(2) },
  picture: { flex: 1, overflow: 'hidden' },
  waiting: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  footer: { flexDirection: 'row', padding: spacing(2, 4, 0) },
  edge: { paddingBottom: spacing(2) },
  cell: { flex: 1, minHeight: touchTarget, alignItems: 'center', justifyContent: 'center' },
}));
