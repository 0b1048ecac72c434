import { SMALL_ELEMENT_DURATION } from '@/kit/core/smallElementDuration';

/** Milliseconds of the library's transitions. */
export const LDAnimationType = {
  Opens: 300,
  ExitsAndClosings: 250,
  /** Duration of small changes: a map moves, rows make room. */
  Simple: 200,
  /** Duration of a large element's fade. */
  LargeElement: 250,
} as const;

/** Milliseconds for small elements and what follows them. */
export const AnimationType = {
  SmallElement: SMALL_ELEMENT_DURATION,
  ExitsAndClosings: 250,
  Simple: 200,
} as const;

export enum LDAnimationCurve {
  Standard = 'easeInEaseOut',
  Decelerate = 'easeOut',
  Accelerate = 'easeIn',
}
