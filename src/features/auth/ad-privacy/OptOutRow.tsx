import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDToggle } from '@/kit/native/LDToggle';

interface OptOutRowProps {
  label: string;
  isOn: boolean;
  disabled?: boolean;
  loading: boolean;
  onChange: (isOn: boolean) => void;
  baseTestID: string;
  /** Explanation of the choice. */
  children: ReactNode;
}

export function OptOutRow({
  label,
  isOn,
  disabled,
  loading,
  onChange,
  baseTestID,
  children,
}: OptOutRowProps) {
  const styles = useStyles();
  return (
    <LDStack direction="column" childSeparationStep={4}>
      <Box cx={styles.choice}>
        <Box cx={styles.row}>
          <Box cx={styles.label}>
            <LDText>{label}</LDText>
          </Box>
          {loading ? (
            <LDActivityIndicator />
          ) : (
            <LDToggle
              accessibilityLabel={label}
              state={isOn}
              disabled={disabled}
              onChange={onChange}
              baseTestID={baseTestID}
            />
          )}
        </Box>
        {children}
      </Box>
      <LDSeparator />
    </LDStack>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  choice: { gap: spacing(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), minHeight: touchTarget },
  label: { flex: 1 },
}));
