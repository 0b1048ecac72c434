import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ShelfHeaderProps {
  title: string | null | undefined;
  /** The label that says that these are ads. */
  label?: string | null;
}

export function ShelfHeader({ title, label }: ShelfHeaderProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Text variant="h5" component="h2" noWrap cx={styles.title}>
        {title}
      </Text>
      <Text variant="tertiaryBody2" color="secondary">
        {label}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    minHeight: spacing(4),
  },
  title: { flexShrink: 1 },
}));
