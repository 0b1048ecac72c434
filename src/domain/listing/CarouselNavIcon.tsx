import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Arrow to the photo beside this one, on a disc of its own: photos are light and dark. */
export function CarouselNavIcon({ Icon }: { Icon: SvgIconComponent }) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Icon />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    padding: spacing(0.5),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: `${palette.common.white}cc`,
  },
}));
