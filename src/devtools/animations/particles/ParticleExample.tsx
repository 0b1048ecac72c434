import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Heart } from '@/kit/core/icons/Heart';
import { HeartOutlined } from '@/kit/core/icons/HeartOutlined';
import { Slider } from '@/kit/core/slider/Slider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ParticleEmitterHandle } from '@/kit/native/particles/ParticleEmitter';
import {
  maxHeartCountMessage,
  animationExamplesMessages as messages,
  pulseCountMessage,
} from '../animationExamples.messages';
import { HeartEmitter, PARTICLE_PULSE_COUNT } from './HeartEmitter';
import { LogoWaterfall } from './LogoWaterfall';

const MOST_HEARTS = 15 * PARTICLE_PULSE_COUNT;

/** Hearts burst from a button in front of rising logos. */
export function ParticleExample() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const hearts = useRef<ParticleEmitterHandle>(null);
  const [isSaved, setIsSaved] = useState(false);
  const [maxHearts, setMaxHearts] = useState(3 * PARTICLE_PULSE_COUNT);
  const [pulseCount, setPulseCount] = useState(PARTICLE_PULSE_COUNT);
  const steps = { min: PARTICLE_PULSE_COUNT, step: PARTICLE_PULSE_COUNT };

  return (
    <Box cx={styles.root}>
      <LogoWaterfall />
      <Text align="center" cx={styles.hint}>
        {formatMessage(messages.sparkles)}
      </Text>
      <Box cx={styles.centre}>
        <Box>
          <IconButton
            aria-label="Saved"
            aria-pressed={isSaved}
            onClick={() => {
              setIsSaved(!isSaved);
              hearts.current?.pulseParticles(pulseCount);
            }}
            cx={styles.button}
          >
            {isSaved ? <Heart color="error" /> : <HeartOutlined color="primary" />}
          </IconButton>
          <HeartEmitter key={maxHearts} ref={hearts} maxHearts={maxHearts} />
        </Box>
        <Text>{formatMessage(messages.clickMe)}</Text>
      </Box>
      <Box cx={styles.controls}>
        <Text>{formatMessage(pulseCountMessage, { count: pulseCount })}</Text>
        {maxHearts > PARTICLE_PULSE_COUNT && (
          <Slider
            {...steps}
            aria-label="Heart pulse count"
            max={maxHearts}
            value={pulseCount}
            onChange={(_, value) => setPulseCount(Number(value))}
          />
        )}
        <Text>{formatMessage(maxHeartCountMessage, { count: maxHearts })}</Text>
        <Slider
          {...steps}
          aria-label="Max heart count"
          max={MOST_HEARTS}
          value={maxHearts}
          onChange={(_, value) => {
            setMaxHearts(Number(value));
            setPulseCount(Math.min(pulseCount, Number(value)));
          }}
        />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flex: 1 },
  hint: { marginTop: spacing(1) },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(1) },
  button: { width: 40, height: 40, borderRadius: 24, backgroundColor: palette.background.disabled },
  controls: { marginHorizontal: spacing(4), marginBottom: spacing(1) },
}));
