import type { ComponentType } from 'react';
import { PuckGame } from './game/PuckGame';
import { GestureExample } from './gestures/GestureExample';
import { ParticleExample } from './particles/ParticleExample';
import { TransitionsExamples } from './transitions/TransitionsExamples';
import { AnimationWorkshop } from './workshop/AnimationWorkshop';

/** Animation examples by the title of their row. */
export const examples: Readonly<Record<string, ComponentType>> = {
  'Animation workshop': AnimationWorkshop,
  Gestures: GestureExample,
  'Logo game': PuckGame,
  Particles: ParticleExample,
  Transitions: TransitionsExamples,
};
