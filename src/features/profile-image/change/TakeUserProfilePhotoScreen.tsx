import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CameraPicture } from '@/domain/photos/camera/CameraPicture';
import { cameraMessages } from '@/domain/photos/camera/camera.messages';
import { RoundShutter } from '@/domain/photos/camera/RoundShutter';
import { useCameraView } from '@/domain/photos/camera/useCameraView';
import { CameraPermission } from '@/domain/photos/full-screen-camera/CameraPermission';
import { useCameraPermission } from '@/domain/photos/full-screen-camera/useCameraPermission';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useAnnouncement } from '@/kit/core/hooks/useAnnouncement';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { IconButton } from '@/kit/core/IconButton';
import { FlipCamera } from '@/kit/core/icons/FlipCamera';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { ProfileRoute } from '@/navigation/routes/people';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { logError } from '@/platform/debugLog';
import { PROFILE_IMAGE_STORE_PATH } from '../PROFILE_IMAGE_STORE_PATH';
import { changeProfilePhotoMessages as messages } from './changeProfilePhoto.messages';
import { convertPhotoToSelectedPhoto } from './convertPhotoToSelectedPhoto';
import { getCameraToggleProps } from './getCameraToggleProps';
import { useUserProfilePicture } from './UserProfilePictureProvider';

const TEST_ID = 'TakeUserProfilePhotoScreen';

/** Takes a photo, and leads back with it. */
export function TakeUserProfilePhotoScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { common } = useTheme().palette;
  const { top, bottom } = useSafeAreaInsets();
  const closeScreen = useCloseScreen();
  const { setSelectedPhoto } = useUserProfilePicture();
  const hasPermission = useCameraPermission();
  const [errorText, setErrorText] = useState<string>();
  useScreenEvents(ProfileRoute.TakeUserProfilePhoto);
  useAnnouncement(errorText);

  const camera = useCameraView({
    startsWithBackCamera: false,
    directoryPath: PROFILE_IMAGE_STORE_PATH,
    onPhoto: async (photo) => {
      const selectedPhoto = await convertPhotoToSelectedPhoto(photo);
      closeScreen(() => setSelectedPhoto(selectedPhoto));
    },
    onFailure: (error) => {
      logError(error, 'Profile photo');
      setErrorText((error instanceof Error && error.message) || formatMessage(cameraMessages.unavailable));
    },
  });
  const { run: takePhoto, loading: isPhotoBeingTaken } = useSingleAction(async () => {
    await camera.capture();
    await LDCameraRoll.deletePhotosAt(PROFILE_IMAGE_STORE_PATH).catch(() => undefined);
  });
  const { flipCameraIconColor } = getCameraToggleProps(camera.isBackCamera);

  return (
    <Screen
      name={ProfileRoute.TakeUserProfilePhoto}
      edges={['left', 'right']}
      StatusBarProps={{ barStyle: 'light-content' }}
      disableKeyboardAvoidance
      cx={styles.root}
    >
      <Box cx={styles.content} testId={TEST_ID}>
        {hasPermission === false && <CameraPermission />}
        {hasPermission && <CameraPicture {...camera} />}
        {errorText && (
          <Box cx={[styles.error, { paddingTop: top + 16 }]}>
            <Text align="center" cx={styles.light}>
              {errorText}
            </Text>
          </Box>
        )}
      </Box>
      <ScreenFooter gutter cx={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <Box cx={styles.side}>
          <Button variant="flat" size="small" onClick={() => closeScreen()} labelProps={{ cx: styles.light }}>
            {formatMessage(messages.cancel)}
          </Button>
        </Box>
        <RoundShutter
          aria-label={formatMessage(cameraMessages.take)}
          enabled={Boolean(hasPermission) && camera.canCapture}
          isPhotoBeingTaken={isPhotoBeingTaken}
          onClick={takePhoto}
          testId={`${TEST_ID}TakePhotoButton`}
        />
        <Box cx={styles.side}>
          <IconButton
            aria-label={formatMessage(cameraMessages.flip)}
            onClick={() => camera.setIsBackCamera(!camera.isBackCamera)}
            testId={`${TEST_ID}FlipCameraButton`}
          >
            <FlipCamera htmlColor={common[flipCameraIconColor]} />
          </IconButton>
        </Box>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: '#000000' },
  content: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  light: { color: palette.common.alwaysLight },
  error: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    padding: spacing(2),
    backgroundColor: palette.error.main,
  },
  footer: { flexDirection: 'row', alignItems: 'center', paddingTop: spacing(2) },
  side: { flex: 1, alignItems: 'center' },
}));
