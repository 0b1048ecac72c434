import { useIntl } from 'react-intl';
import { cameraMessages } from '@/domain/photos/camera/camera.messages';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** The camera's shutter, a white disc in a ring. */
export function CaptureButton(props: { onPress: () => void; disabled: boolean }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ButtonBase
      aria-label={formatMessage(cameraMessages.take)}
      disabled={props.disabled}
      onClick={props.onPress}
      cx={[styles.ring, props.disabled && styles.off]}
      testId="CaptureButton"
    >
      <Box cx={styles.disc} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  ring: {
    width: 64,
    height: 64,
    padding: 2,
    borderRadius: 32,
    borderWidth: 2,
    borderColor: palette.common.alwaysLight,
  },
  disc: { flex: 1, borderRadius: 32, backgroundColor: palette.common.alwaysLight },
  off: { opacity: 0.5 },
}));
