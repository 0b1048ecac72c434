import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ConcurrentAnimationsExample } from './ConcurrentAnimationsExample';
import { ExampleSection } from './ExampleSection';
import { RotatingBoxExample } from './RotatingBoxExample';
import { ScrollHandlersExample } from './ScrollHandlersExample';
import { SpringAnimationsExample } from './SpringAnimationsExample';
import { TransitionExample } from './TransitionExample';

/** The basic tools of animations, one by one. */
export const AnimationWorkshop = () => (
  <ScreenContent scrollable>
    <ExampleSection title="Rotating Box" subtitle="A basic animation of one shared value.">
      <RotatingBoxExample />
    </ExampleSection>
    <ExampleSection title="Concurrent Animations" subtitle="Complex animations of several shared values.">
      <ConcurrentAnimationsExample />
    </ExampleSection>
    <ExampleSection title="Spring Animations" subtitle="All the different spring settings!">
      <SpringAnimationsExample />
    </ExampleSection>
    <ExampleSection title="Transitions" subtitle="Mounting, Unmounting, and Laying-out Animations.">
      <TransitionExample />
    </ExampleSection>
    <ExampleSection title="Scroll Handlers" subtitle="Responding to scroll events with animations.">
      <ScrollHandlersExample />
    </ExampleSection>
  </ScreenContent>
);
