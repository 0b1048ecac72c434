import { useRecyclingState } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ExpandableRow } from '../ExpandableRow';

interface EventRowProps {
  id: string;
  params: readonly { key: string; value: string }[];
  /** What tells the event while its parameters are hidden. */
  children: ReactNode;
}

/** A logged event, which opens to its parameters. */
export function EventRow({ id, params, children }: EventRowProps) {
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useRecyclingState(false, [id]);
  return (
    <ExpandableRow isExpanded={isExpanded} onToggle={() => setIsExpanded(!isExpanded)} title={children}>
      <Box cx={styles.params}>
        {params.map(({ key, value }) => (
          <Text key={key} selectable variant="secondaryBody2">
            <Text variant="secondaryBody1">{`${key}: `}</Text>
            {value}
          </Text>
        ))}
      </Box>
      <Divider />
    </ExpandableRow>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ params: { gap: spacing(0.5), padding: spacing(1, 2) } }));
