import { Easing } from 'react-native-reanimated';

/** Everything that makes room for the tab bar moves on this curve and for this long, in milliseconds. */
export const TabBarEasing = Easing.out(Easing.ease);

export const getTabBarAnimationDuration = () => 200;
