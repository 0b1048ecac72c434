import { ProfileRoute } from './routes/people';
import { useStackNavigation } from './useStackNavigation';

/** The ways to a new profile photo. */
export function useProfileNavigation() {
  const { navigate } = useStackNavigation();
  return {
    /** The text stands below the photo, and says what it is for. */
    navigateToChangeUserProfilePhoto: (params: { selectPhotoHelperText?: string } = {}) =>
      navigate(ProfileRoute.ChangeUserProfilePhotoStack, {
        screen: ProfileRoute.ChangeUserProfilePhoto,
        params,
      }),
    /** The photo is looked at before it is used: that screen lies below the camera. */
    navigateToTakeUserProfilePhoto: () =>
      navigate(ProfileRoute.ChangeUserProfilePhotoStack, {
        screen: ProfileRoute.TakeUserProfilePhoto,
        initial: false,
      }),
  };
}
