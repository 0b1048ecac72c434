import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

export const stackDefaults: StackNavigationOptions = {
  // Fade transition: the usual one scales the screen, and a list drawn meanwhile keeps the smaller width.
  ...TransitionPresets.FadeFromRightAndroid,
  headerShown: false,
  // Covered screens stay drawn: a browser measures every row of a list again when its screen was hidden.
  detachPreviousScreen: false,
};
