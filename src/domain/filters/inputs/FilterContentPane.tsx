import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Text, type TextProps } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface FilterContentPaneProps {
  title: string;
  headingComponent?: TextProps['component'];
  /** The id of the title. */
  id?: string;
  size?: 'medium' | 'small';
  cx?: Cx;
  testId?: string;
  children: ReactNode;
}

/** A filter that stands open, below its title. */
export function FilterContentPane({
  title,
  headingComponent = 'h3',
  id,
  size = 'medium',
  cx,
  testId,
  children,
}: FilterContentPaneProps) {
  const styles = useStyles();
  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      <Text
        id={id}
        component={headingComponent}
        variant={size === 'medium' ? 'primaryBody1' : 'secondaryBody1'}
      >
        {title}
      </Text>
      {children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1), paddingVertical: spacing(2) } }));
