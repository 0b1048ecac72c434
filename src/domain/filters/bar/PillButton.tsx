import type { ReactNode } from 'react';
import { ButtonBase, type ButtonBaseProps } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PillButtonProps extends ButtonBaseProps {
  label: string;
  /** The pill is active: the list is narrowed by its filters. */
  isActive: boolean;
  icon?: ReactNode;
}

export function PillButton({ label, isActive, icon, ...props }: PillButtonProps) {
  const styles = usePillStyles();
  return (
    <ButtonBase hitSlop={6} {...props} cx={[styles.root, isActive && styles.active]}>
      <Text variant="secondaryBody1">{label}</Text>
      {icon}
    </ButtonBase>
  );
}

/** Pill styles, also for a pill with two buttons. */
export const usePillStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    minHeight: spacing(4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
    paddingHorizontal: spacing(1.5),
    borderRadius: shape.borderRadiusPill,
    borderWidth: 1,
    borderColor: palette.text.primary,
  },
  active: {
    borderColor: palette.common.rorazodOrura,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
}));
