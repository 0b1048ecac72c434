import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

/** The tab bar comes before the tabs' content: behind a long list the keyboard would never reach it. */
export const tabBarPlace: BottomTabNavigationOptions = { tabBarPosition: 'top' };
