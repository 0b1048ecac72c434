import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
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
  /** What the choice means. */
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
  return (
    <LDStack direction="column" childSeparationStep={4}>
      <Box>
        <Box cx={{ flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 }}>
          <Box cx={{ flex: 1 }}>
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
