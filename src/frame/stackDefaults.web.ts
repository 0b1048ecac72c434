import type { StackNavigationOptions } from '@react-navigation/stack';

/** A browser measures every row of a list again when its screen comes back from being hidden, so none is hidden. */
export const stackDefaults: StackNavigationOptions = { headerShown: false, detachPreviousScreen: false };
