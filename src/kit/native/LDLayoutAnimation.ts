import { LayoutAnimation } from 'react-native';
import { LDAnimationCurve } from './animation';

const curves = {
  [LDAnimationCurve.Standard]: LayoutAnimation.Types.easeInEaseOut,
  [LDAnimationCurve.Decelerate]: LayoutAnimation.Types.easeOut,
  [LDAnimationCurve.Accelerate]: LayoutAnimation.Types.easeIn,
};

/**
 * To be called right before a change of state that makes elements come, go or move. Browsers change at once, and so
 * does Android: React Native's makers haven't tested these animations there enough to turn them on. What folds in and
 * out takes `Collapse`, which moves everywhere.
 */
export const LDLayoutAnimation = {
  configureNext(duration: number, curve: LDAnimationCurve) {
    const update = { type: curves[curve] };
    const fade = { ...update, property: LayoutAnimation.Properties.opacity };
    LayoutAnimation.configureNext({ duration, create: fade, update, delete: fade });
  },
};
