import { useIntl } from 'react-intl';
import { useLaunchNativePhotoLibrary } from '@/domain/photos/useLaunchNativePhotoLibrary';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { PhotoOutlined } from '@/kit/core/icons/PhotoOutlined';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { ProfileRoute } from '@/navigation/routes/people';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { changeProfilePhotoMessages as messages } from './changeProfilePhoto.messages';
import { UserProfileAvatar } from './UserProfileAvatar';
import { SELECTED_PHOTO_PATH, useUserProfilePicture } from './UserProfilePictureProvider';
import { useUpdateUserProfilePhoto } from './useUpdateUserProfilePhoto';

/** Shows the photo that a person has, or is about to have. */
export function ChangeUserProfilePhotoScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { white } = useTheme().palette.common;
  const closeScreen = useCloseScreen();
  const { showToast } = useProvideToast();
  const { selectPhotoHelperText } = useRouteParams<{ selectPhotoHelperText: string }>();
  const { userProfilePhoto, selectedPhoto, setSelectedPhoto } = useUserProfilePicture();
  const { loading, launchPhotoLibrary } = useLaunchNativePhotoLibrary(SELECTED_PHOTO_PATH);
  const { updateUserProfilePhoto, updating } = useUpdateUserProfilePhoto();
  useScreenEvents(ProfileRoute.ChangeUserProfilePhoto);

  const { run: takeOver } = useSingleAction(async () => {
    try {
      await updateUserProfilePhoto(selectedPhoto);
      closeScreen();
    } catch {
      const icon = <WarningOutlined htmlColor={white} />;
      showToast({ title: formatMessage(messages.failedToUpdateProfilePhoto), icon });
    }
  });

  return (
    <Screen name={ProfileRoute.ChangeUserProfilePhoto}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.changePhoto)}
        rightAction={
          <BackButton
            align="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={() => closeScreen()}
          />
        }
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <UserProfileAvatar src={userProfilePhoto} loading={loading} />
        <Text align="center">{selectPhotoHelperText || formatMessage(messages.changeProfilePhoto)}</Text>
        <Button
          variant="secondary"
          size="large"
          startIcon={PhotoOutlined}
          disabled={loading || updating}
          onClick={() => launchPhotoLibrary({ onSelectPhotos: ([photo]) => setSelectedPhoto(photo) })}
          cx={styles.wide}
        >
          {formatMessage(messages.selectPhoto)}
        </Button>
      </ScreenContent>
      {selectedPhoto && (
        <ScreenFooter gutter topBorder>
          <Button variant="primary" size="large" loading={updating} onClick={takeOver}>
            {formatMessage(messages.usePhoto)}
          </Button>
        </ScreenFooter>
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(3), paddingVertical: spacing(3) },
  wide: { alignSelf: 'stretch' },
}));
