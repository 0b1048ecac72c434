import { Easing } from '@/kit/core/motion';

/** Everything that makes room for the tab bar moves on this curve and for this long, in milliseconds. */
export const TabBarEasing = Easing.out(Easing.ease);

/** Animated styles call it on the thread that draws the screen. */
export const getTabBarAnimationDuration = () => {
  'worklet';
  return 200;
};
