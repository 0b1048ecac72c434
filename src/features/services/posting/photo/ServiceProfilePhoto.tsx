import { useIsFocused } from '@react-navigation/native';
import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useLaunchNativePhotoLibrary } from '@/domain/photos/useLaunchNativePhotoLibrary';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Box } from '@/kit/core/Box';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { usePostServiceContext } from '../PostServiceContext';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { ServicePostKeys } from '../ServicePostKeys';
import { photoMessages as messages } from './photo.messages';
import { UserProfilePhotoPressable } from './UserProfilePhotoPressable';
import { SERVICE_PHOTO_PATH } from './useServicePhotoUpload';

const TEST_ID = 'ServiceProfilePhoto';

/** The photo that customers see: at first that of the poster's profile. */
export function ServiceProfilePhoto() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { white } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const { user } = useCurrentUser();
  const { values, setFieldValue } = useFormikContext<ServicePostFormValues>();
  const { sendPhoto, getPickedPhoto } = usePostServiceContext();
  const { launchPhotoLibrary } = useLaunchNativePhotoLibrary(SERVICE_PHOTO_PATH);
  const { profilePhoto } = values;
  const ownPhoto = user?.profile?.avatars?.xlImage ?? undefined;
  const isFocused = useIsFocused();
  const photoBefore = useRef<string>(undefined);

  const show = (photo: string | undefined) => setFieldValue(ServicePostKeys.ProfilePhoto, photo);

  const showOwnPhoto = useEffectEvent(() => {
    if (!profilePhoto && ownPhoto) show(ownPhoto);
  });
  useEffect(() => {
    if (isFocused) showOwnPhoto();
  }, [isFocused, ownPhoto]);

  async function change(picked: string) {
    if (!getPickedPhoto()) photoBefore.current = profilePhoto;
    show(picked);
    try {
      await sendPhoto(picked);
    } catch {
      // A photo that couldn't be sent is taken back, or people would think that customers see it.
      show(getPickedPhoto() ?? photoBefore.current);
      const icon = <WarningOutlined htmlColor={white} />;
      showToast({ title: formatMessage(messages.userProfileUploadError), icon });
    }
  }

  return (
    <Box cx={styles.root} testId={TEST_ID}>
      <Text component="h2" variant="primaryBody1">
        {formatMessage(messages.showcaseMyBusiness)}
      </Text>
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(messages.createAStandoutProfile)}
      </Text>
      <Box cx={styles.photo}>
        <UserProfilePhotoPressable
          aria-label={formatMessage(messages.userProfileAccessibilityLabel)}
          src={profilePhoto}
          onClick={() =>
            launchPhotoLibrary({
              onSelectPhotos: ([photo]) => {
                if (photo) void change(photo.square.path);
              },
            })
          }
          testId={`${TEST_ID}UserProfilePhoto`}
        />
        <Text variant="tertiaryBody2" color="secondary">
          {formatMessage(messages.optional)}
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  photo: { alignItems: 'center', gap: spacing(1), paddingTop: spacing(1) },
}));
