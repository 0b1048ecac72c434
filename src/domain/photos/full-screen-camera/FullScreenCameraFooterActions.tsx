import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { PhotoOutlined } from '@/kit/core/icons/PhotoOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { fullScreenCameraMessages as messages } from './fullScreenCamera.messages';

interface FullScreenCameraFooterActionsProps {
  onTakePhoto: () => void;
  takePhotoEnabled: boolean;
  isPhotoBeingTaken: boolean;
  /** Absent without a photo library. */
  onOpenCameraRoll?: () => void;
  isFull: boolean;
  /** For several photos; without the handler there is nothing to clear. */
  clearAll?: { onClick?: () => void };
}

/** The library, the shutter and the way to begin anew. */
export function FullScreenCameraFooterActions({
  onTakePhoto,
  takePhotoEnabled,
  isPhotoBeingTaken,
  onOpenCameraRoll,
  isFull,
  clearAll,
}: FullScreenCameraFooterActionsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { common } = useTheme().palette;
  return (
    <Box cx={styles.row}>
      <Box cx={styles.side}>
        {onOpenCameraRoll && (
          <IconButton
            aria-label={formatMessage(messages.openCameraRoll)}
            disabled={isFull}
            onClick={onOpenCameraRoll}
            cx={[styles.library, isFull && styles.off]}
          >
            <PhotoOutlined htmlColor={isFull ? common.granite : common.alwaysLight} />
          </IconButton>
        )}
      </Box>
      <ButtonBase
        aria-label={formatMessage(messages.takePhoto)}
        disabled={!takePhotoEnabled || isPhotoBeingTaken}
        onClick={onTakePhoto}
        cx={[styles.shutter, isPhotoBeingTaken && styles.busy, !takePhotoEnabled && styles.offShutter]}
      />
      <Box cx={styles.side}>
        {clearAll && (
          <Button
            variant="flat"
            disabled={!clearAll.onClick}
            onClick={clearAll.onClick}
            labelProps={{ cx: { color: clearAll.onClick ? common.alwaysLight : common.granite } }}
          >
            {formatMessage(messages.clearAll)}
          </Button>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: spacing(4, 0, 3),
  },
  side: { flex: 1, alignItems: 'center' },
  library: { width: 48, height: 48, borderWidth: 2, borderColor: palette.common.alwaysLight },
  off: { borderColor: palette.common.granite },
  shutter: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 4,
    borderColor: palette.common.alwaysLight,
    backgroundColor: palette.primary.main,
  },
  busy: { borderColor: palette.common.granite, backgroundColor: palette.primary.dark },
  offShutter: { borderColor: palette.common.granite, backgroundColor: palette.common.basalt },
}));
