import { LDAnimationCurve } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';

const DURATION = 300;

const animation = {
  handleAnimation: () => LDLayoutAnimation.configureNext(DURATION, LDAnimationCurve.Standard),
};

/** Lets the offers grow and shrink at the next change of what is selected. */
export const useProductSelectorAnimation = () => animation;
