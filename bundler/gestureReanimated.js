import Animated, { setGestureState, useEvent, useSharedValue } from 'react-native-reanimated';

/** What the gesture handler calls of Reanimated. It asks for the whole package, most of which nobody runs. */
export const Reanimated = { default: Animated, setGestureState, useEvent, useSharedValue };
