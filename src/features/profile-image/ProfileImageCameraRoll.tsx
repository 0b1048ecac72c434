import { useIntl } from 'react-intl';
import { CameraPicture } from '@/domain/photos/camera/CameraPicture';
import { CameraShutter } from '@/domain/photos/camera/CameraShutter';
import { cameraMessages as messages } from '@/domain/photos/camera/camera.messages';
import { flashLights } from '@/domain/photos/camera/flashLights';
import { useCameraView } from '@/domain/photos/camera/useCameraView';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCameraFlip } from '@/kit/native/icons/LDCameraFlip';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useImageAccess } from './ImageAccessProvider';
import { PROFILE_IMAGE_STORE_PATH } from './PROFILE_IMAGE_STORE_PATH';

/** Takes one photo, and leads back with it. */
export function ProfileImageCameraRoll() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const closeScreen = useCloseScreen();
  const { setSelectedPhotos } = useImageAccess();
  const camera = useCameraView({
    startsWithBackCamera: false,
    directoryPath: PROFILE_IMAGE_STORE_PATH,
    onPhoto: (photo) => {
      if (!navigation.isFocused()) return;
      setSelectedPhotos([photo]);
      // The library may lie in between.
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.ProfileImageSelect),
      );
    },
  });
  const flash = flashLights[camera.flash];

  return (
    <LDScreen
      safeAreaMode="all"
      screenName="ProfileImageCameraRoll"
      backgroundColor="alwaysDark"
      forceStatusBarTint="light"
    >
      {camera.isFlashSupported && (
        <ButtonBase
          aria-label={formatMessage(flash.label)}
          onClick={() => camera.setFlash(flash.next)}
          testId="take-photo.flash"
          cx={styles.flash}
        >
          <LDSVG localSVG={flash.icon} tint={camera.flash === 'on' ? undefined : 'alwaysLight'} />
        </ButtonBase>
      )}
      <Box cx={styles.preview}>
        <CameraPicture {...camera} />
      </Box>
      <Box cx={styles.controls}>
        <ButtonBase onClick={() => closeScreen()} testId="take-photo.cancel" cx={styles.control}>
          <LDText color="alwaysLight">{formatMessage(messages.cancel)}</LDText>
        </ButtonBase>
        <CameraShutter
          onClick={camera.capture}
          disabled={!camera.canCapture}
          testId="take-photo.capture-button"
        />
        <ButtonBase
          aria-label={formatMessage(messages.flip)}
          onClick={() => camera.setIsBackCamera(!camera.isBackCamera)}
          testId="take-photo.switch-camera"
          cx={styles.control}
        >
          <LDSVG localSVG={LDCameraFlip} tint={camera.isBackCamera ? 'alwaysLight' : 'link'} />
        </ButtonBase>
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  flash: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  preview: { flex: 1, overflow: 'hidden' },
  controls: { flexDirection: 'row', paddingVertical: spacing(2) },
  control: { flex: 1, minHeight: 64, alignItems: 'center', justifyContent: 'center' },
}));
