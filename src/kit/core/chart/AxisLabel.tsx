import type { ReactNode } from 'react';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

interface AxisLabelProps {
  /** From the corner of the chart at the bottom left. */
  left: number;
  bottom: number;
  width: number;
  align: 'center' | 'right';
  children: ReactNode;
}

export function AxisLabel({ align, children, ...place }: AxisLabelProps) {
  const styles = useStyles();
  return (
    <Text variant="secondaryBody2" color="hint" align={align} noWrap cx={[styles.root, place]}>
      {children}
    </Text>
  );
}

const useStyles = makeStyles(() => ({ root: { position: 'absolute' } }));
