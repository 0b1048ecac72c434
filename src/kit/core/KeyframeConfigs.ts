import { Keyframe } from 'react-native-reanimated';
import { SMALL_ELEMENT_DURATION } from './smallElementDuration';

const away = { opacity: 0, transform: [{ scale: 0.8 }] };
const there = { opacity: 1, transform: [{ scale: 1 }] };

/** Animations by which small elements appear and disappear. */
export const KeyframeConfigs = {
  ZoomInFadeIn: new Keyframe({ 0: away, 100: there }).duration(SMALL_ELEMENT_DURATION),
  ZoomOutFadeOut: new Keyframe({ 0: there, 100: away }).duration(SMALL_ELEMENT_DURATION),
};
