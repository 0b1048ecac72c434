import { useEffect, useRef, useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ParticleEmitterHandle } from '@/kit/native/particles/ParticleEmitter';
import { animateExpansion, ExpandableRow } from '../ExpandableRow';
import { CONFETTI_COUNT, ConfettiEmitter } from './ConfettiEmitter';
import { useCountDown } from './useCountDown';

interface PreferencesAndAffinitiesRowProps {
  title: string;
  list: readonly { id: string; name: string; affinityOwner: string | null }[];
  /** Closes the row while its list is being deleted. */
  collapse: boolean;
}

/** Preferences or affinities: how many there are, and which. The last entry leaves with confetti. */
export function PreferencesAndAffinitiesRow({ title, list, collapse }: PreferencesAndAffinitiesRowProps) {
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useState(false);
  const confetti = useRef<ParticleEmitterHandle>(null);
  const count = useCountDown(list.length);

  const lastCount = useRef(count);
  useEffect(() => {
    if (count === 0 && lastCount.current > 0) confetti.current?.pulseParticles(CONFETTI_COUNT);
    lastCount.current = count;
  }, [count]);

  if (collapse && isExpanded) {
    animateExpansion();
    setIsExpanded(false);
  }

  return (
    <ExpandableRow
      isExpanded={isExpanded}
      onToggle={() => setIsExpanded(!isExpanded)}
      title={
        <Box cx={styles.title}>
          <Text variant="h5">{title}</Text>
          <Box>
            <Text variant="secondaryBody2">{` (${count})`}</Text>
            <ConfettiEmitter ref={confetti} />
          </Box>
        </Box>
      }
    >
      <Box cx={styles.entries}>
        {list.map(({ id, name, affinityOwner }) => (
          <Box key={id} cx={styles.entry}>
            <Text variant="secondaryBody2">{name}</Text>
            {affinityOwner && (
              <Pill
                size="small"
                variant={affinityOwner.toLowerCase() === 'user' ? 'attention' : 'info'}
                label={affinityOwner}
              />
            )}
          </Box>
        ))}
      </Box>
    </ExpandableRow>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: { flexDirection: 'row', alignItems: 'baseline' },
  entries: { minWidth: '50%', alignSelf: 'flex-start', padding: spacing(2), gap: spacing(0.5) },
  entry: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing(1) },
}));
