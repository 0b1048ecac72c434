import { Box } from '@/kit/core/Box';
import { UpArrow } from '@/kit/core/icons/UpArrow';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Marks a paid promotion in the corner of its photo. */
export function PromotedTileIconWrapper() {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <UpArrow fontSize="small" testId="promoted-tile-iconArrow" />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: spacing(4),
    height: spacing(4),
    paddingTop: spacing(0.75),
    paddingLeft: spacing(0.75),
    borderTopLeftRadius: spacing(4),
    backgroundColor: palette.background.default,
  },
}));
