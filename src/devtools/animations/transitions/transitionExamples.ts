import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { type Transition, type TransitionName, transitions } from './transitions';

export interface TransitionExample extends Transition {
  text: string;
  /** Puts a view that isn't animated at either side. */
  includeOutsideUI?: boolean;
}

const readyMade = (text: TransitionName): TransitionExample => ({ text, ...transitions[text] });

export const transitionExamples: readonly { intro: string; examples: readonly TransitionExample[] }[] = [
  {
    intro:
      'Entering & Exiting: These are default, non-configured entering and exiting transitions. Each of these default animations also have directional variants. A small number of those variants are shown below. These can all be configured with timing and easing.',
    examples: (
      [
        'Fade',
        'Fade Up',
        'Flip Easy X',
        'Flip X',
        'Flip Y',
        'Stretch X',
        'Slide Down',
        'Zoom',
        'Bounce',
        'Light Speed',
        'Pinwheel',
        'Rotate Down Right',
        'Roll',
      ] as const
    ).map(readyMade),
  },
  {
    intro:
      'Layout: These are default, non-configured layout transitions. We have applied basic fade in/out transitions to each example. These can all be configured with timing and easing.',
    examples: (['Linear', 'Spring', 'Fading', 'Sequenced', 'Jumping', 'Curved', 'Entry/Exit'] as const).map(
      readyMade,
    ),
  },
  {
    intro:
      'All transitions only apply to the views inside the animated view. Any views outside the animated view will not be animated.',
    examples: [
      { text: 'Outside UI', includeOutsideUI: true },
      {
        text: 'Longer Duration',
        includeOutsideUI: true,
        entering: FadeIn.duration(1000),
        exiting: FadeOut.duration(1000),
        layout: LinearTransition.duration(1000),
      },
    ],
  },
];
