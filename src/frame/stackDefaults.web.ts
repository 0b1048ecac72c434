import type { StackNavigationOptions } from '@react-navigation/stack';

const wantsLessMotion = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

export const stackDefaults: StackNavigationOptions = {
  headerShown: false,
  animation: wantsLessMotion ? 'none' : 'default',
  // A browser measures every row of a list again when its screen comes back from being hidden, so none is hidden.
  detachPreviousScreen: false,
};
