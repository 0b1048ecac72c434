import { createStackNavigator } from '@/frame/createStackNavigator';
import { ForcedFullScreenModalOptions, firstScreenOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { ProfileRoute } from '@/navigation/routes/people';
import { ChangeUserProfilePhotoScreen } from './ChangeUserProfilePhotoScreen';
import { TakeUserProfilePhotoScreen } from './TakeUserProfilePhotoScreen';
import { UserProfilePictureProvider } from './UserProfilePictureProvider';

const Stack = createStackNavigator();

const screens = renderScreens(Stack, {
  [ProfileRoute.ChangeUserProfilePhoto]: {
    screen: ChangeUserProfilePhotoScreen,
    options: firstScreenOptions,
  },
  [ProfileRoute.TakeUserProfilePhoto]: {
    screen: TakeUserProfilePhotoScreen,
    options: ForcedFullScreenModalOptions,
  },
});

/** A new profile photo for the signed-in person, asked for by other flows. */
export const ChangeUserProfilePhotoNavigator = () => (
  <UserProfilePictureProvider>
    <Stack.Navigator initialRouteName={ProfileRoute.ChangeUserProfilePhoto}>{screens}</Stack.Navigator>
  </UserProfilePictureProvider>
);
