import { useIntl } from 'react-intl';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { attemptNavigationToCamera, attemptNavigationToPhotoGallery } from '@/domain/photos/photoPermissions';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AVATAR_SIZE_EXTRA_LARGE } from '@/kit/native/account/avatarSizes';
import { LDCameraOutline } from '@/kit/native/icons/LDCameraOutline';
import { LDChatPhotoSelect } from '@/kit/native/icons/LDChatPhotoSelect';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useImageAccess } from './ImageAccessProvider';
import { profileImageMessages as messages } from './profileImage.messages';
import { useSaveProfileImage } from './useSaveProfileImage';

const { Cancel, SelectPhoto, TakePhoto } = AccountSettingsScreenElement;
const { trackUserPhotoChangeElementClick, trackUserPhotoChangeElementShow } = LDAccountAnalyticsController;

const SCREEN_NAME = AccountScreenNames.ChangeProfilePhoto;
const TEST_ID = 'profile-image-select';

/** Shows the photo that a person has, or is about to have. */
export function ProfileImageSelectionScreen() {
  const { formatMessage } = useIntl();
  const { user } = useCurrentUser();
  const newPhoto = useImageAccess().selectedPhotos[0]?.uri;
  const { run: save, loading: isSaving } = useSaveProfileImage();

  useLogOnce(() => {
    trackUserPhotoChangeElementShow(TakePhoto);
    trackUserPhotoChangeElementShow(SelectPhoto);
    trackUserPhotoChangeElementShow(Cancel);
  });

  const takePhoto = () => {
    trackUserPhotoChangeElementClick(TakePhoto);
    attemptNavigationToCamera(LDNavigableRoute.AccountProfileCameraRoll, SCREEN_NAME);
  };
  const selectPhoto = () => {
    trackUserPhotoChangeElementClick(SelectPhoto);
    attemptNavigationToPhotoGallery(LDNavigableRoute.AccountProfileImagePicker, undefined, SCREEN_NAME);
  };

  return (
    <LDScreen screenName={SCREEN_NAME}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[
          getLDNavigationCancelButton(SCREEN_NAME, () => trackUserPhotoChangeElementClick(Cancel)),
        ]}
        baseTestID={TEST_ID}
      />
      <LDScrollView onlyScrollsWhenNeeded>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={4}>
            <LDFlex direction="column" crossAxisDistribution="center">
              <Avatar
                src={newPhoto ?? user?.profile?.avatars?.xlImage}
                alt={formatMessage(messages.photo)}
                size={AVATAR_SIZE_EXTRA_LARGE}
                testId={`${TEST_ID}.image`}
              />
            </LDFlex>
            <LDText
              color="secondary"
              textAlign="center"
              baseTestID="account-stack.profile-image-select.change-photo"
            >
              {formatMessage(messages.change)}
            </LDText>
            <LDButton
              title={formatMessage(messages.take)}
              buttonType="secondary"
              icon={LDCameraOutline}
              disabled={isSaving}
              onClick={takePhoto}
              baseTestID={`${TEST_ID}.take-photo`}
            />
            <LDButton
              title={formatMessage(messages.select)}
              buttonType="secondary"
              icon={LDChatPhotoSelect}
              disabled={isSaving}
              onClick={selectPhoto}
              baseTestID={`${TEST_ID}.select-image`}
            />
            {newPhoto && user?.id && (
              <>
                <LDSeparator />
                <LDButton
                  title={formatMessage(messages.use)}
                  loading={isSaving}
                  onClick={() => save(newPhoto)}
                  baseTestID={`${TEST_ID}.use-photo`}
                />
              </>
            )}
          </LDStack>
        </LDMargin>
      </LDScrollView>
    </LDScreen>
  );
}
