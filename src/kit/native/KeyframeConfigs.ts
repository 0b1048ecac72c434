import { Keyframe } from 'react-native-reanimated';
import { AnimationType } from './animation';

const away = { opacity: 0, transform: [{ scale: 0.6 }] };
const there = { opacity: 1, transform: [{ scale: 1 }] };

/** How small elements come and go. */
export const KeyframeConfigs = {
  ZoomInFadeIn: new Keyframe({ 0: away, 100: there }).duration(AnimationType.SmallElement),
  ZoomOutFadeOut: new Keyframe({ 0: there, 100: away }).duration(AnimationType.SmallElement),
};
