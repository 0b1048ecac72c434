import { useIntl } from 'react-intl';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCameraCapture } from '@/kit/native/icons/LDCameraCapture';
import { LDSVG } from '@/kit/native/LDSVG';
import { cameraMessages as messages } from './camera.messages';

interface CameraShutterProps {
  onClick: () => void;
  disabled: boolean;
  testId: string;
}

/** Shutter of the camera. It shares its row with a button on each side. */
export function CameraShutter(props: CameraShutterProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ButtonBase {...props} aria-label={formatMessage(messages.take)} cx={styles.button}>
      <LDSVG localSVG={LDCameraCapture} tint="alwaysLight" style={styles.icon} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(() => ({
  button: { flex: 1, minHeight: 72, alignItems: 'center', justifyContent: 'center' },
  icon: { transform: [{ scale: 1.3 }] },
}));
