import type { ReactNode } from 'react';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

interface AxisLabelProps {
  /** Distance from the chart's lower left corner. */
  left: number;
  bottom: number;
  width: number;
  align: 'center' | 'right';
  children: ReactNode;
}

/** Keeps its size in large letters, as bars and lines keep their places. */
export function AxisLabel({ align, children, ...place }: AxisLabelProps) {
  const styles = useStyles();
  return (
    <Text
      variant="secondaryBody2"
      color="hint"
      align={align}
      noWrap
      allowFontScaling={false}
      cx={[styles.root, place]}
    >
      {children}
    </Text>
  );
}

const useStyles = makeStyles(() => ({ root: { position: 'absolute' } }));
