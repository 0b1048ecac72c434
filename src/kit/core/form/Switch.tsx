import { Box } from '../Box';
import { makeStyles } from '../theme/makeStyles';
import { type ChoiceProps, ChoiceRow } from './Choice';

export function Switch({ checked = false, cx, children, ...props }: ChoiceProps<boolean>) {
  const styles = useStyles();
  return (
    <ChoiceRow role="switch" {...props} checked={checked} value={!checked} cx={[styles.root, cx]}>
      {children}
      <Box cx={[styles.track, checked && styles.on]}>
        <Box cx={styles.thumb} />
      </Box>
    </ChoiceRow>
  );
}

const useStyles = makeStyles(({ palette, shadows }) => ({
  root: { justifyContent: 'space-between' },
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
