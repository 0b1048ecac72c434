import type { ReactElement } from 'react';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface AdsDevSettingsRowProps {
  label: string;
  hint?: ReactElement;
  /** The control that changes the setting. */
  action: ReactElement;
  /** The reason why the setting can't be changed now. */
  disabledReason?: string;
}

export function AdsDevSettingsRow({ label, hint, action, disabledReason }: AdsDevSettingsRowProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Box cx={styles.texts}>
        {disabledReason && <Text variant="tertiaryBody2">{disabledReason}</Text>}
        <Text>{label}</Text>
        {hint}
      </Box>
      {action}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(1.5) },
  texts: { flex: 1 },
}));
