import { LDGrid } from '@/kit/native/LDGrid';
import type { LDImagePickerProps } from './LDImagePicker';
import { LDImagePickerGridItem } from './LDImagePickerGridItem';
import { LDImagePickerTakePhotoItem } from './LDImagePickerTakePhotoItem';
import type { ImagePickerEntry } from './useLDImagePicker';

interface Props
  extends Pick<LDImagePickerProps, 'selectedPhotos' | 'onImagePickerItemPressed' | 'onTakePhotoClicked'> {
  photos: readonly ImagePickerEntry[];
  loading: boolean;
  hasMore: boolean;
  loadMore: () => Promise<void>;
  baseTestID: string;
}

/** Photo grid with three in a row; the first cell takes a photo. */
export const LDImagePickerGrid = ({
  photos,
  selectedPhotos,
  onImagePickerItemPressed,
  onTakePhotoClicked,
  loading,
  hasMore,
  loadMore,
  baseTestID,
}: Props) => (
  <LDGrid
    data={photos}
    keyExtractor={({ photo }) => photo?.id ?? 'take-photo'}
    renderItem={({ photo }, index) =>
      photo ? (
        <LDImagePickerGridItem
          photoImage={photo}
          photoIndex={index}
          selectedPhotos={selectedPhotos}
          onItemPress={onImagePickerItemPressed}
          baseTestID={baseTestID}
        />
      ) : (
        <LDImagePickerTakePhotoItem onTakePhotoClicked={onTakePhotoClicked} baseTestID={baseTestID} />
      )
    }
    gutter={2}
    onEndReached={loadMore}
    hasMoreItems={hasMore}
    onEndReachedThreshold={1}
    loadingMore={loading}
    withLoadingMoreIndicator
  />
);
