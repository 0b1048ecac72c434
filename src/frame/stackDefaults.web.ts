import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

export const stackDefaults: StackNavigationOptions = {
  // The usual one scales the screen, and a list that is first drawn meanwhile keeps the smaller width.
  ...TransitionPresets.FadeFromRightAndroid,
  headerShown: false,
  // A browser measures every row of a list again when its screen comes back from being hidden, so none is hidden.
  detachPreviousScreen: false,
};
