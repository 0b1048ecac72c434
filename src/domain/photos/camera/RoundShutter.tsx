import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface RoundShutterProps {
  onClick: () => void;
  /** Enabled while there is a picture to take. */
  enabled: boolean;
  isPhotoBeingTaken: boolean;
  'aria-label': string;
  testId?: string;
}

/** Shutter of the camera. It stands on black, whatever the theme. */
export function RoundShutter({ enabled, isPhotoBeingTaken, ...props }: RoundShutterProps) {
  const styles = useStyles();
  return (
    <ButtonBase
      {...props}
      disabled={!enabled || isPhotoBeingTaken}
      cx={[styles.root, isPhotoBeingTaken && styles.busy, !enabled && styles.off]}
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 4,
    borderColor: palette.common.alwaysLight,
    backgroundColor: palette.primary.main,
  },
  busy: { borderColor: palette.common.granite, backgroundColor: palette.primary.dark },
  off: { borderColor: palette.common.granite, backgroundColor: palette.common.alwaysDark },
}));
