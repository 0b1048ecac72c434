import { useIntl } from 'react-intl';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { IconButton } from '@/kit/core/IconButton';
import { PhotoOutlined } from '@/kit/core/icons/PhotoOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { RoundShutter } from '../camera/RoundShutter';
import { fullScreenCameraMessages as messages } from './fullScreenCamera.messages';
import { LOW_SCREEN } from './overlayWindow';

interface FullScreenCameraFooterActionsProps {
  onTakePhoto: () => void;
  takePhotoEnabled: boolean;
  isPhotoBeingTaken: boolean;
  /** Opens the photo library; absent without one. */
  onOpenCameraRoll?: () => void;
  isFull: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
  /** "Clear all" for several photos; without the handler there is nothing to clear. */
  clearAll?: { onClick?: () => void };
}

/** Camera footer: the library, the shutter and the way to begin anew. */
export function FullScreenCameraFooterActions({
  onTakePhoto,
  takePhotoEnabled,
  isPhotoBeingTaken,
  onOpenCameraRoll,
  isFull,
  onLayout,
  clearAll,
}: FullScreenCameraFooterActionsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { common } = useTheme().palette;
  const isLow = useWindowDimensions().height < LOW_SCREEN;
  return (
    <Box onLayout={onLayout} cx={[styles.row, isLow && styles.low]}>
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
      <RoundShutter
        aria-label={formatMessage(messages.takePhoto)}
        enabled={takePhotoEnabled}
        isPhotoBeingTaken={isPhotoBeingTaken}
        onClick={onTakePhoto}
      />
      <Box cx={styles.side}>
        {clearAll && (
          <Button
            variant="flat"
            disabled={!clearAll.onClick}
            onClick={clearAll.onClick}
            labelProps={{
              cx: [styles.label, { color: clearAll.onClick ? common.alwaysLight : common.granite }],
            }}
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
  low: { paddingTop: spacing(1), paddingBottom: 0 },
  side: { flex: 1, alignItems: 'center' },
  library: { width: 48, height: 48, borderWidth: 2, borderColor: palette.common.alwaysLight },
  /** On low screens the picture lies behind it. */
  label: { textShadowColor: '#000000', textShadowRadius: 4 },
  off: { borderColor: palette.common.granite },
}));
