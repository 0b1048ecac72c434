import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { ListItemText } from '@/kit/core/list/ListItem';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface SettingRowProps {
  label: string;
  description?: string;
  action: ReactNode;
  disabled?: boolean;
  testId?: string;
}

/** A setting with what changes it at the end. */
export function SettingRow({ label, description, action, disabled = false, testId }: SettingRowProps) {
  const styles = useStyles();
  return (
    <Box cx={[styles.root, !description && styles.short, disabled && styles.disabled]} testId={testId}>
      <ListItemText primary={label} secondary={description} />
      {action}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(2), paddingVertical: spacing(1.5) },
  short: { alignItems: 'center' },
  disabled: { opacity: 0.5 },
}));
