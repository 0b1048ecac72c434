import type { StackNavigationOptions } from '@react-navigation/stack';

/** Screens draw their own headers. */
export const stackDefaults: StackNavigationOptions = { headerShown: false };
