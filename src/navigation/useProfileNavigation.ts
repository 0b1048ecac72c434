import { ProfileRoute } from './routes/people';
import { useStackNavigation } from './useStackNavigation';

/** The ways to a new profile photo. */
export function useProfileNavigation() {
  const { navigate } = useStackNavigation();
  return {
    /** Opens the choice of a new photo; the text below the photo says what it is for. */
    navigateToChangeUserProfilePhoto: (params: { selectPhotoHelperText?: string } = {}) =>
      navigate(ProfileRoute.ChangeUserProfilePhotoStack, {
        screen: ProfileRoute.ChangeUserProfilePhoto,
        params,
      }),
    /** Opens the camera above the photo screen, where people look at the photo before it is used. */
    navigateToTakeUserProfilePhoto: () =>
      navigate(ProfileRoute.ChangeUserProfilePhotoStack, {
        screen: ProfileRoute.TakeUserProfilePhoto,
        initial: false,
      }),
  };
}
