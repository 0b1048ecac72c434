import { Box } from '@/kit/core/Box';
import { Switch } from '@/kit/core/form/Switch';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ToggleRowProps {
  label: string;
  checked: boolean;
  onToggle: () => void;
  testId?: string;
}

export function ToggleRow({ label, checked, onToggle, testId }: ToggleRowProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.row}>
      <Text cx={styles.label}>{label}</Text>
      <Switch aria-label={label} checked={checked} onChange={onToggle} testId={testId} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(1) },
  label: { flex: 1 },
}));
