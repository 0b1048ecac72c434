import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

const wantsLessMotion = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

export const stackDefaults: StackNavigationOptions = {
  // The usual one scales the screen, and a list that is first drawn meanwhile keeps the smaller width.
  ...TransitionPresets.FadeFromRightAndroid,
  headerShown: false,
  animation: wantsLessMotion ? 'none' : 'default',
  // A browser measures every row of a list again when its screen comes back from being hidden, so none is hidden.
  detachPreviousScreen: false,
};
