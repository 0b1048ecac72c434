import type { ReactNode } from 'react';
import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface SwipeableActionProps extends ButtonBaseProps {
  variant: 'primary' | 'secondary' | 'destructive' | 'secondaryAlt' | 'destructiveAlt';
  icon?: ReactNode;
  /** The label. */
  children: string;
}

/** A button behind a `Swipeable` row. */
export function SwipeableAction({ variant, icon, children, cx, ...props }: SwipeableActionProps) {
  const styles = useStyles();
  const labels = useLabelStyles();
  return (
    <ButtonBase {...props} cx={[styles.root, styles[variant], cx]}>
      {icon}
      <Text variant="secondaryBody2" color="inherit" cx={labels[variant]}>
        {children}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  root: {
    minWidth: touchTarget,
    paddingHorizontal: spacing(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
  primary: { backgroundColor: palette.common.limestone },
  secondary: { backgroundColor: palette.common.basalt },
  secondaryAlt: { backgroundColor: palette.common.basalt },
  destructive: { backgroundColor: palette.error.main },
  destructiveAlt: { backgroundColor: palette.error.main },
}));

const useLabelStyles = makeStyles(({ palette }) => ({
  primary: { color: palette.text.primary },
  secondary: { color: palette.common.crystal },
  secondaryAlt: { color: palette.common.crystal },
  destructive: { color: palette.common.alwaysLight },
  destructiveAlt: { color: palette.common.alwaysLight },
}));
