import { Box, type BoxProps } from './Box';
import { makeStyles } from './theme/makeStyles';

/** Filled to `value` per cent. */
export function ProgressBar({ value, cx, ...props }: BoxProps & { value: number }) {
  const styles = useStyles();
  const share = Math.min(100, Math.max(0, value));
  return (
    <Box
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
      {...props}
      cx={[styles.track, cx]}
    >
      <Box cx={[styles.bar, { width: `${share}%` }]} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: palette.common.limestone },
  bar: { height: '100%', borderRadius: 4, backgroundColor: palette.primary.main },
}));
