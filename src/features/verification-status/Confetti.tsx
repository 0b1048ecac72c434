import { useReducedMotion } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { ParticleEmitter, type ParticleFactory } from '@/kit/native/particles/ParticleEmitter';
import { EMPTY_PARTICLE } from '@/kit/native/particles/particle';

/** Seconds that the slowest piece takes. */
const FALL_DURATION = 6;

/** A piece of confetti, which falls from above the screen to below it, anywhere across it. */
const createPiece: ParticleFactory = ({ emitterSize: { width, height } }) => {
  'worklet';
  return {
    ...EMPTY_PARTICLE,
    x: (Math.random() - 0.5) * width,
    y: -height / 2 - 12,
    vx: (Math.random() - 0.5) * 40,
    vy: ((height + 24) / FALL_DURATION) * (1 + Math.random()),
    rotation: Math.random() * 360,
    rotationSpeed: 60 + Math.random() * 240,
    life: FALL_DURATION,
  };
};

/** Falls over the whole screen for as long as it stands, and lets presses through. */
export function Confetti() {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const { common } = useTheme().palette;
  if (isStill) return null;
  const colors = [common.rorazodOrura, common.larchYellow, common.paintbrushRed, common.lupine];
  return colors.map((backgroundColor) => (
    <ParticleEmitter
      key={backgroundColor}
      aria-hidden
      continuous
      count={10}
      emitterRate={1.5}
      particleFactory={createPiece}
      cx={styles.area}
    >
      <Box cx={[styles.piece, { backgroundColor }]} />
    </ParticleEmitter>
  ));
}

const useStyles = makeStyles(() => ({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  piece: { width: 8, height: 12, borderRadius: 2 },
}));
