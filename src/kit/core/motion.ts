/**
 * What the first screen moves by. The file for browsers holds as much of Reanimated as is used here, since the whole
 * would be a ninth of the first download; screens that come later import Reanimated itself.
 */
// biome-ignore lint/performance/noBarrelFile: nothing comes along that phones don't have anyway
export {
  default as Animated,
  Easing,
  makeMutable,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
export { scheduleOnRN } from 'react-native-worklets';
