import { FadeIn, FadeInUp, FadeOut, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import type { Transition, TransitionName } from './transitions';

/** The others would reach every browser with the app's first download, and nothing else plays them. */
export const transitions: Partial<Record<TransitionName, Transition>> = {
  Fade: { entering: FadeIn, exiting: FadeOut },
  'Fade Up': { entering: FadeInUp, exiting: FadeOutUp },
  Linear: { layout: LinearTransition },
};
