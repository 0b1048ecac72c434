import { useIntl } from 'react-intl';
import { LDImagePicker } from '@/domain/photos/image-picker/LDImagePicker';
import { Screen } from '@/frame/Screen';
import { Button } from '@/kit/core/Button';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { useTheme } from '@/kit/core/theme/useTheme';
import { OS } from '@/platform/device/os';
import { useImagePickerModalContext } from './ImagePickerModalContext';
import { imagePickerModalMessages as messages } from './imagePickerModal.messages';
import { PreviewList } from './PreviewList';

export const PHOTO_GRID_PAGE_SIZE = OS === 'android' ? 60 : 30;

interface GalleryProps {
  /** Opens the camera, which may be used by then. */
  onCameraPress: () => void;
  onCancel?: () => void;
  onSend?: () => void;
  onTakePhoto?: () => void;
  testId?: string;
}

/** The phone's photos, to choose from. */
export function Gallery({ onCameraPress, onCancel, onSend, onTakePhoto, testId = 'Gallery' }: GalleryProps) {
  const { formatMessage } = useIntl();
  const { palette } = useTheme();
  const { selectedPhotos, limit, loading, ...picker } = useImagePickerModalContext();
  return (
    <Screen name="Gallery" testId={testId}>
      <ScreenContent>
        <LDImagePicker
          pageSize={PHOTO_GRID_PAGE_SIZE}
          selectedPhotos={selectedPhotos}
          onCancel={() => {
            onCancel?.();
            picker.onCancel();
          }}
          onImagePickerItemPressed={({ id, uri, width, height }) => {
            const photo = { id, uri, width, height, isStored: true };
            picker.onSelectPhoto(photo);
            if (limit === 1) picker.onComplete(photo);
          }}
          onTakePhotoClicked={() => {
            onTakePhoto?.();
            onCameraPress();
          }}
        />
      </ScreenContent>
      {limit > 1 && (
        <PreviewList
          photos={selectedPhotos}
          limit={limit}
          onPreview={picker.onPreview}
          mode={palette.type === 'dark' ? 'light' : 'dark'}
        />
      )}
      <ScreenFooter gutter>
        <Button
          variant="primary"
          loading={loading}
          onClick={() => {
            onSend?.();
            picker.onComplete();
          }}
          testId="Done"
        >
          {formatMessage(messages.selectPhotos)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}
