import { Fragment, type ReactNode, useState } from 'react';
import { Box } from '@/kit/core/Box';
import { CollapsibleButton } from '@/kit/core/content/CollapsibleButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface CollapsibleListProps<Entry> {
  data: readonly Entry[];
  keyExtractor: (entry: Entry, index: number) => string;
  renderItem: (entry: Entry, index: number) => ReactNode;
  /** How many entries are shown until somebody asks for all. */
  maxLength: number;
}

/** The first entries of a short list, and all of them on request. */
export function CollapsibleList<Entry>({
  data,
  keyExtractor,
  renderItem,
  maxLength,
}: CollapsibleListProps<Entry>) {
  const styles = useStyles();
  const [expanded, setExpanded] = useState(false);
  const shown = expanded ? data : data.slice(0, maxLength);
  return (
    <Box>
      <Box cx={styles.rows}>
        {shown.map((entry, index) => (
          <Fragment key={keyExtractor(entry, index)}>{renderItem(entry, index)}</Fragment>
        ))}
      </Box>
      {data.length > maxLength && (
        <CollapsibleButton expanded={expanded} onClick={() => setExpanded(!expanded)} />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ rows: { gap: spacing(1) } }));
