import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Dropdown } from '@/kit/core/icons/Dropdown';
import { Spinner } from '@/kit/core/Spinner';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDText } from '@/kit/native/LDText';
import type { LibraryAlbum, LibraryPhoto } from '@/platform/photos/photoLibrary';
import { ImagePickerAlbumListModal } from './ImagePickerAlbumListModal';
import { imagePickerMessages as messages } from './imagePicker.messages';
import { LDImagePickerGrid } from './LDImagePickerGrid';
import { LDImagePickerPermissionsBanner } from './LDImagePickerPermissionsBanner';
import { useLDImagePicker } from './useLDImagePicker';

export interface LDImagePickerProps {
  /** Selected photos, in the order of their choice. The picker keeps none of its own. */
  selectedPhotos: readonly { id: string }[];
  /** Hears a photo with an address for a preview: `LDCameraRoll.savePhotosFromGallery` copies by its id. */
  onImagePickerItemPressed: (photo: LibraryPhoto) => void;
  onCancel: () => void;
  /** Called once the camera may be used. */
  onTakePhotoClicked: () => void;
  pageSize?: number;
  onAlbumChange?: (album: LibraryAlbum) => void;
  onAlbumModalOpen?: () => void;
  onAlbumModalClose?: () => void;
  baseTestID?: string;
}

const LARGE_SPINNER = 48;

/** Shows the phone's photos and albums, and tells which one is pressed. */
export function LDImagePicker({
  selectedPhotos,
  onImagePickerItemPressed,
  onCancel,
  onTakePhotoClicked,
  pageSize,
  onAlbumChange,
  onAlbumModalOpen,
  onAlbumModalClose,
  baseTestID = 'ld.image-picker',
}: LDImagePickerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const albums = useRef<BottomSheetHandle>(null);
  const { photosFromDevice, loading, error, album, setAlbum, reload, hasMore, loadMore } =
    useLDImagePicker(pageSize);
  const isEmpty = photosFromDevice.length === 0;

  return (
    <Box cx={styles.root}>
      <Box cx={styles.header}>
        <Box cx={styles.side} />
        <ButtonBase
          cx={styles.album}
          onClick={() => albums.current?.expand()}
          testId={`${baseTestID}.camera-roll`}
        >
          <LDText textType="primaryBody1" numberOfLines={1} maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
            {album?.title ?? formatMessage(messages.mostRecent)}
          </LDText>
          <Box cx={styles.more}>
            <LDText textType="tertiaryBody2" color="secondary" maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
              {formatMessage(messages.moreAlbums)}
            </LDText>
            <Dropdown fontSize="small" color="secondary" />
          </Box>
        </ButtonBase>
        <Box cx={styles.side}>
          <ButtonBase cx={styles.cancel} onClick={onCancel} testId={`${baseTestID}.cancel`}>
            <LDText color="link" maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
              {formatMessage(messages.cancel)}
            </LDText>
          </ButtonBase>
        </Box>
      </Box>
      <LDImagePickerPermissionsBanner />
      {isEmpty && loading && <Spinner size={LARGE_SPINNER} cx={styles.spinner} />}
      {isEmpty && Boolean(error) && <LDCommonErrorState buttonHandler={reload} />}
      {!isEmpty && (
        <LDImagePickerGrid
          photos={photosFromDevice}
          selectedPhotos={selectedPhotos}
          onImagePickerItemPressed={onImagePickerItemPressed}
          hasMore={hasMore}
          loadMore={loadMore}
          loading={loading}
          onTakePhotoClicked={onTakePhotoClicked}
          baseTestID={baseTestID}
        />
      )}
      <ImagePickerAlbumListModal
        ref={albums}
        onOpen={onAlbumModalOpen}
        onClose={onAlbumModalClose}
        onSelectAlbum={(chosen) => {
          onAlbumChange?.(chosen);
          setAlbum(chosen);
        }}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', padding: spacing(1, 2) },
  /** Header sides are equal, so that the album stands in the middle. */
  side: { flex: 1 },
  album: { flexShrink: 1, alignItems: 'center', minHeight: 48, justifyContent: 'center' },
  more: { flexDirection: 'row', alignItems: 'center' },
  cancel: { alignSelf: 'flex-end', minHeight: 48, justifyContent: 'center' },
  spinner: { flex: 1 },
}));
