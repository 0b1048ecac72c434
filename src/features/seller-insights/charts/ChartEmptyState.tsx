import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ChartEmptyStateProps {
  title: string;
  description: string;
  icon: ReactNode;
  action?: ReactNode;
  testId?: string;
}

/** Advice in a chart that has nothing to show. */
export function ChartEmptyState({ title, description, icon, action, testId }: ChartEmptyStateProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      {icon}
      <Text variant="h6" component="h3" align="center">
        {title}
      </Text>
      <Text variant="secondaryBody2" align="center">
        {description}
      </Text>
      {action}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', maxWidth: 320, alignItems: 'center', gap: spacing(1), paddingVertical: spacing(2) },
}));
