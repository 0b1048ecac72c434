import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import type { Cx } from '@/kit/core/theme/cx';
import { useTheme } from '@/kit/core/theme/useTheme';
import { ParticleEmitter, type ParticleFactory } from '@/kit/native/particles/ParticleEmitter';
import type { ParticleFrameUpdate } from '@/kit/native/particles/particle';
import { createLogo, endAbove, LOGO_COUNT, logoRate } from './logo';

interface LogoWaterfallProps {
  particleSize?: number;
  cx?: Cx;
}

/** Logos rise behind whatever else its parent holds. */
export function LogoWaterfall({ particleSize = 140, cx }: LogoWaterfallProps) {
  const { limestone } = useTheme().palette.common;
  const { size, onLayout } = useComponentSize();
  const isFocused = useIsFocused();

  const create: ParticleFactory = ({ index }) => {
    'worklet';
    return createLogo(index, size, particleSize);
  };
  const update: ParticleFrameUpdate = ({ particle }) => {
    'worklet';
    return endAbove(particle, size, particleSize);
  };

  if (!isFocused) return null;
  return (
    <ParticleEmitter
      aria-hidden
      onLayout={onLayout}
      continuous={size.width > 0 && size.height > 0}
      count={LOGO_COUNT}
      emitterRate={logoRate(size, particleSize)}
      particleFactory={create}
      particleFrameUpdate={update}
      cx={[styles.area, cx]}
    >
      <Gyrant htmlColor={limestone} cx={{ width: particleSize, height: particleSize }} />
    </ParticleEmitter>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
