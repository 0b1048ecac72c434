import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { Box, type BoxProps } from '@/kit/core/Box';
import { ParticleElement } from './ParticleElement';
import {
  addParticles,
  createPool,
  hasActiveParticle,
  moveParticles,
  type Particle,
  type ParticleFrameUpdate,
} from './particle';

/** Longest step in seconds: after a pause, such as a visit to another app, particles go on as before. */
const LONGEST_FRAME = 0.1;

interface EmitterSize {
  width: number;
  height: number;
}

/** Makes a particle, on the UI's thread. */
export type ParticleFactory = (emission: {
  index: number;
  /** Number of particles that begin together. */
  pulseCount: number;
  emitterSize: EmitterSize;
}) => Particle;

export interface ParticleEmitterHandle {
  pulseParticles: (count: number) => void;
}

export interface ParticleEmitterProps extends Omit<BoxProps, 'children' | 'ref'> {
  particleFactory: ParticleFactory;
  /** Changes a particle in each frame, on the UI's thread. */
  particleFrameUpdate?: ParticleFrameUpdate;
  /** The most particles at once. Another number needs another emitter. */
  count: number;
  /** Emits `emitterRate` particles a second; else only pulses. */
  continuous?: boolean;
  emitterRate?: number;
  /** The picture that every particle shows. */
  children: ReactNode;
  ref?: Ref<ParticleEmitterHandle>;
}

/** Lets copies of a picture fly, fall, turn and fade. */
export function ParticleEmitter({
  particleFactory,
  particleFrameUpdate,
  count,
  continuous = false,
  emitterRate = 0,
  children,
  onLayout,
  testId,
  ref,
  ...props
}: ParticleEmitterProps) {
  const [pool] = useState(() => createPool(count));
  const particles = useSharedValue(pool);
  const emitterSize = useSharedValue<EmitterSize>({ width: 0, height: 0 });
  /** How many particles have come of the steady stream; the fraction is the next one on its way. */
  const streamed = useSharedValue(0);

  const askedPulse = useRef(0);
  const lastPulse = useSharedValue(0);
  const [isFlying, setIsFlying] = useState(false);
  /** Stops the frames when the last particle has gone, unless another pulse is on its way. */
  const restAfter = (pulse: number) => {
    if (pulse === askedPulse.current) setIsFlying(false);
  };

  const frames = useFrameCallback(({ timeSincePreviousFrame }) => {
    const current = particles.get();
    if (!continuous && !hasActiveParticle(current)) {
      scheduleOnRN(restAfter, lastPulse.get());
      return;
    }
    const deltaTime = Math.min((timeSincePreviousFrame ?? 0) / 1000, LONGEST_FRAME);
    const before = streamed.get();
    const after = continuous ? before + emitterRate * deltaTime : before;
    streamed.set(after);
    const added: Particle[] = [];
    for (let index = Math.floor(before); index < Math.floor(after); index += 1) {
      added.push(particleFactory({ index, pulseCount: 1, emitterSize: emitterSize.get() }));
    }
    particles.set(addParticles(moveParticles(current, deltaTime, particleFrameUpdate), added));
  }, false);
  useEffect(() => frames.setActive(continuous || isFlying), [frames, continuous, isFlying]);

  useImperativeHandle(ref, () => ({
    pulseParticles: (pulseCount) => {
      askedPulse.current += 1;
      const pulse = askedPulse.current;
      setIsFlying(true);
      scheduleOnUI(() => {
        'worklet';
        lastPulse.set(pulse);
        const added: Particle[] = [];
        for (let index = 0; index < pulseCount; index += 1) {
          added.push(particleFactory({ index, pulseCount, emitterSize: emitterSize.get() }));
        }
        particles.set(addParticles(particles.get(), added));
      });
    },
  }));

  function measure(event: LayoutChangeEvent) {
    const { width, height } = event.nativeEvent.layout;
    emitterSize.set({ width, height });
    onLayout?.(event);
  }

  return (
    <Box {...props} testId={testId} onLayout={measure}>
      {pool.map((_, index) => (
        // Keys are places in the pool, which never change.
        <ParticleElement
          key={String(index)}
          index={index}
          particles={particles}
          testId={testId && `${testId}Particle${index}`}
        >
          {children}
        </ParticleElement>
      ))}
    </Box>
  );
}
