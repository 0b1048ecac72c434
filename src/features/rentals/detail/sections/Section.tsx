import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface SectionProps {
  title: string;
  testId?: string;
  children: ReactNode;
}

/** A part of the page with a title of its own, below a line. */
export function Section({ title, testId, children }: SectionProps) {
  const styles = useStyles();
  return (
    <>
      <Divider />
      <Box cx={styles.root} testId={testId}>
        <Text component="h2" variant="h6">
          {title}
        </Text>
        {children}
      </Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
