import type { ReactNode } from 'react';
import { Box } from '../Box';
import { Pill } from '../Pill';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { Radio } from './Choice';

interface VerticalPurchaseTileProps {
  title: string;
  value: string;
  selected: boolean;
  onClick?: (value: string) => void;
  /** A short highlight: "Best value". */
  adornment?: string;
  /** The price and the like, at the end of the row. */
  children?: ReactNode;
  testId?: string;
}

/** An offer with its price; the whole tile can be pressed. */
export function VerticalPurchaseTile({
  title,
  value,
  selected,
  onClick,
  adornment,
  children,
  testId,
}: VerticalPurchaseTileProps) {
  const styles = useStyles();
  return (
    <Radio
      value={value}
      checked={selected}
      onChange={() => onClick?.(value)}
      cx={[styles.root, selected && styles.selected]}
      testId={testId}
    >
      <Box cx={styles.title}>
        <Text variant="primaryBody1">{title}</Text>
        {adornment ? <Pill variant="attention" size="small" label={adornment} /> : null}
      </Box>
      {children}
    </Radio>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    alignSelf: 'stretch',
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
  },
  selected: { borderColor: palette.primary.main, boxShadow: `0 0 0 1px ${palette.primary.main}` },
  title: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
}));
