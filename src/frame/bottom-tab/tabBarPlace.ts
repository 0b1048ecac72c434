import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

/** Where the tab bar comes in the reading order; for the eye it always lies at the lower edge. */
export const tabBarPlace: BottomTabNavigationOptions = { tabBarPosition: 'bottom' };
