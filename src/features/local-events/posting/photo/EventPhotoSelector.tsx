import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { EVENT_IMAGE_ASPECT_RATIO } from '../../eventImage';
import { ImagePickerModal } from '../image-picker-modal/ImagePickerModal';
import { CheckeredPattern } from './CheckeredPattern';
import { EVENT_POSTING_DIRECTORY_PATH } from './LocalEventPhotoProvider';
import { eventPhotoMessages as messages } from './photo.messages';
import { useEventPhotoSelector } from './useEventPhotoSelector';

/** Name of the portal that fills the screen on which the picture is chosen. */
export const IMAGE_PICKER_MODAL_PORTAL_HOST = 'image-picker-modal-portal-host';

/** The picture of an event, or the room for one. */
export function EventPhotoSelector({ testId = 'EventPhotoSelector' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  const { imageUrl, addPhoto, editPhoto, deletePhoto, ImagePickerModalProps } = useEventPhotoSelector();
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={styles.area}>
        <Box cx={styles.fill}>
          <CheckeredPattern />
        </Box>
        {imageUrl ? (
          <>
            <ButtonBase aria-label={formatMessage(messages.edit)} onClick={editPhoto} cx={styles.fill}>
              <Image
                src={imageUrl}
                alt={formatMessage(messages.photo)}
                resizeMode="contain"
                ratio={EVENT_IMAGE_ASPECT_RATIO}
              />
            </ButtonBase>
            <IconButton aria-label={formatMessage(messages.delete)} onClick={deletePhoto} cx={styles.delete}>
              <DeleteOutlined htmlColor={alwaysLight} />
            </IconButton>
          </>
        ) : (
          <>
            <Divider />
            <Button variant="primary" onClick={addPhoto} cx={styles.add}>
              {formatMessage(messages.add)}
            </Button>
            <Divider />
          </>
        )}
      </Box>
      <Text variant="tertiaryBody2" color="secondary" align="center">
        {formatMessage(messages.optional)}
      </Text>
      <ImagePickerModal
        {...ImagePickerModalProps}
        limit={1}
        portal={IMAGE_PICKER_MODAL_PORTAL_HOST}
        directoryPath={EVENT_POSTING_DIRECTORY_PATH}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { gap: spacing(1) },
  area: {
    aspectRatio: EVENT_IMAGE_ASPECT_RATIO,
    justifyContent: 'space-between',
    borderRadius: shape.borderRadiusMedium,
    overflow: 'hidden',
  },
  fill: { position: 'absolute', inset: 0 },
  add: { alignSelf: 'center' },
  delete: {
    position: 'absolute',
    top: spacing(1),
    right: spacing(1),
    backgroundColor: `${palette.common.alwaysDark}bf`,
  },
}));
