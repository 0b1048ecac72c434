import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

/** Before the tabs: behind a long list the keyboard would never reach it. */
export const tabBarPlace: BottomTabNavigationOptions = { tabBarPosition: 'top' };
