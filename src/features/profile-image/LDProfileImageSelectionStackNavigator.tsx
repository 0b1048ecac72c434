import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions, firstScreenOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ImageAccessProvider } from './ImageAccessProvider';
import { ProfileImageCameraRoll } from './ProfileImageCameraRoll';
import { ProfileImageGalleryPicker } from './ProfileImageGalleryPicker';
import { ProfileImageSelectionScreen } from './ProfileImageSelectionScreen';

const Stack = createStackNavigator();

const screens = renderScreens(Stack, {
  [LDNavigableRoute.ProfileImageSelect]: {
    screen: ProfileImageSelectionScreen,
    options: firstScreenOptions,
  },
  [LDNavigableRoute.AccountProfileCameraRoll]: {
    screen: ProfileImageCameraRoll,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AccountProfileImagePicker]: {
    screen: ProfileImageGalleryPicker,
    options: FullScreenModalOptions,
  },
});

/** Gives the signed-in person a new photo, from the camera or the phone's library. */
export const LDProfileImageSelectionStackNavigator = () => (
  <ImageAccessProvider>
    <Stack.Navigator initialRouteName={LDNavigableRoute.ProfileImageSelect}>{screens}</Stack.Navigator>
  </ImageAccessProvider>
);
