import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { makeStyles } from '../theme/makeStyles';
import type { ChoiceProps } from './Choice';
import { fieldEvent } from './fieldEvent';

export function Switch({
  name,
  checked = false,
  disabled,
  onChange,
  children,
  ...props
}: ChoiceProps<boolean>) {
  const styles = useStyles();
  return (
    <ButtonBase
      role="switch"
      aria-checked={checked}
      disabled={disabled}
      {...props}
      cx={[styles.root, disabled && styles.disabled]}
      onClick={() => onChange?.(fieldEvent(name, !checked), !checked)}
    >
      {children}
      <Box cx={[styles.track, checked && styles.on]}>
        <Box cx={styles.thumb} />
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shadows, touchTarget }) => ({
  root: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
  },
  disabled: { opacity: 0.65 },
  track: {
    width: 52,
    height: 32,
    padding: 4,
    borderRadius: 16,
    alignItems: 'flex-start',
    backgroundColor: palette.background.label,
  },
  on: { alignItems: 'flex-end', backgroundColor: palette.primary.main },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: palette.common.alwaysLight,
    boxShadow: shadows[1],
  },
}));
