import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Styles of an icon button over a feed: filled while it has changed something. */
export function useFilterSortButtonStyles(active: boolean) {
  const styles = useStyles();
  return {
    buttonStyles: [styles.button, active && styles.activeButton],
    iconStyles: active ? styles.activeIcon : styles.icon,
  };
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  button: {
    width: spacing(4),
    height: spacing(4),
    borderRadius: spacing(0.5),
    backgroundColor: palette.secondary.main,
  },
  activeButton: { backgroundColor: palette.primary.main },
  icon: { color: palette.secondary.contrastText },
  activeIcon: { color: palette.primary.contrastText },
}));
