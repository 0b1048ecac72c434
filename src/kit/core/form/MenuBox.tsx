import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';
import { Dropdown } from '../icons/Dropdown';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface MenuBoxProps extends Omit<ButtonBaseProps, 'children'> {
  /** Label of the chosen option. */
  value?: string;
  error?: boolean;
  /** Darkness of the arrow. */
  weight?: 'regular' | 'strong';
}

/** A button that looks like a closed menu. */
export function MenuBox({ value, error = false, weight = 'regular', cx, testId, ...props }: MenuBoxProps) {
  const styles = useStyles();
  return (
    <ButtonBase
      {...props}
      cx={[styles.root, error && styles.error, props.disabled && styles.disabled, cx]}
      testId={testId}
    >
      <Text noWrap cx={styles.label} testId={testId && `${testId}Value`}>
        {value}
      </Text>
      <Dropdown cx={styles[weight]} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, touchTarget }) => ({
  root: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
  },
  error: { borderColor: palette.text.error, boxShadow: `0 0 0 1px ${palette.text.error}` },
  disabled: { opacity: 0.65 },
  label: { flex: 1 },
  regular: { color: palette.common.basalt },
  strong: { color: palette.common.obsidian },
}));
