import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ExampleSectionProps {
  title: string;
  subtitle: string;
  children: ReactNode;
}

export function ExampleSection({ title, subtitle, children }: ExampleSectionProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Text component="h2" variant="h4" cx={styles.text}>
        {title}
      </Text>
      <Text variant="secondaryBody2" cx={styles.text}>
        {subtitle}
      </Text>
      <Box cx={styles.panel}>{children}</Box>
      <Divider />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { marginBottom: spacing(2), overflow: 'hidden' },
  text: { marginHorizontal: spacing(2) },
  panel: {
    margin: spacing(2),
    borderRadius: shape.borderRadius,
    overflow: 'hidden',
    backgroundColor: palette.common.limestone,
  },
}));
