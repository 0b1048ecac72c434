import { IconButton } from '@/kit/core/IconButton';
import { PromotedRocketColor } from '@/kit/core/icons/PromotedRocketColor';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Starts the example over whose corner it lies. */
export function TriggerExampleButton({ onClick }: { onClick: () => void }) {
  const styles = useStyles();
  return (
    <IconButton aria-label="Start" onClick={onClick} cx={styles.root}>
      <PromotedRocketColor cx={styles.icon} />
    </IconButton>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    top: spacing(0.5),
    right: spacing(0.5),
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: palette.primary.main,
  },
  icon: { width: 24, height: 24 },
}));
