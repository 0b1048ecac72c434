import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import { makeStyles } from './theme/makeStyles';

/** An icon says nothing to a screen reader: the label isn't optional. */
export type IconButtonProps = ButtonBaseProps & { 'aria-label': string };

export function IconButton({ cx, ...props }: IconButtonProps) {
  const styles = useStyles();
  return <ButtonBase {...props} cx={[styles.root, props.disabled && styles.disabled, cx]} />;
}

const useStyles = makeStyles(({ shape, touchTarget }) => ({
  root: {
    width: touchTarget,
    height: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadiusPill,
  },
  disabled: { opacity: 0.4 },
}));
