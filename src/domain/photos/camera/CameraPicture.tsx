import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { useAnnouncement } from '@/kit/core/hooks/useAnnouncement';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CameraView } from '@/platform/photos/CameraView';
import { cameraMessages as messages } from './camera.messages';
import type { useCameraView } from './useCameraView';

/** Camera picture, or a text that there is none: the device lacks it, or another app holds it. */
export function CameraPicture({
  view,
  isMissing,
}: Pick<ReturnType<typeof useCameraView>, 'view' | 'isMissing'>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const missing = formatMessage(messages.missing);
  useAnnouncement(isMissing && missing);
  return (
    <>
      <CameraView {...view} />
      {isMissing && (
        <Box cx={styles.missing}>
          <Text align="center" cx={styles.light}>
            {missing}
          </Text>
        </Box>
      )}
    </>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  /** The text lies over the camera, which may come back. */
  missing: { position: 'absolute', inset: 0, justifyContent: 'center', padding: spacing(4) },
  light: { color: palette.common.alwaysLight },
}));
