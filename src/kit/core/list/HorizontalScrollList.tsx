import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';

export interface HorizontalScrollListProps {
  cx?: Cx;
  testId?: string;
  children: ReactNode;
}

/** A few things in a row that scrolls sideways; many belong in a horizontal `FastList`. */
export function HorizontalScrollList({ cx, testId, children }: HorizontalScrollListProps) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.content, cx]}
      testID={testId}
    >
      {children}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { gap: spacing(1) } }));
