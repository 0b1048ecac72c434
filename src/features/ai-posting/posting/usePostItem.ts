import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import { explainNotSent } from '@/domain/photos/explainNotSent';
import type { UploadedPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { useItemPost } from '@/domain/selling/useItemPost';
import type { ImageInput, ListingInputV2 } from '@/graphql/generated/schema';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { useHasLeft } from '@/navigation/useHasLeft';
import type { usePhotoUpload } from './usePhotoUpload';

const transformUploadedImage = ({ uuid, width, height }: UploadedPhoto): ImageInput => ({
  uuid,
  width,
  height,
});

/** What the server is sent of an item whose photos it has. Things are picked up; shipping is offered step by step. */
export function toListingInput(item: PhoenixItem, photos: readonly UploadedPhoto[]): ListingInputV2 {
  const [cover, ...others] = photos.map(transformUploadedImage);
  return {
    postSessionId: item.postflowSessionId,
    title: item.title.trim(),
    description: item.description.trim(),
    price: item.price,
    condition: item.condition,
    categoryId: item.categoryId,
    categoryAttributes: [],
    latitude: item.location?.lat,
    longitude: item.location?.lon,
    zipcode: item.location?.zipcode,
    shippingEnabled: false,
    buyItNowEnabled: false,
    localPickupEnabled: true,
    coverImageSquare: cover,
    coverImageFullSize: cover,
    additionalImages: others,
    source: 'phoenix',
    potentiallyProhibited: item.markedAsProhibited,
  };
}

/** Posts an item with all of its photos, or rejects. Whoever has left by then posts nothing. */
export function usePostItem(uploadPhotos: ReturnType<typeof usePhotoUpload>) {
  const { createOrUpdateListing } = useItemPost();
  const { startLoading, stopLoading } = useLoadingState();
  const { closeDialog } = useDialog();
  const hasLeft = useHasLeft();

  return async function postItem(item: PhoenixItem) {
    const squares = item.images.map(({ square }) => square);
    const uploaded = await uploadPhotos(squares);
    if (hasLeft()) return undefined;
    const missing = squares.flatMap(({ id }, index) =>
      uploaded.some((photo) => photo.id === id) ? [] : index,
    );
    if (missing.length) throw explainNotSent(missing, squares.length);
    // The post can't be called back from here on: close the question whether to give it up.
    closeDialog();
    startLoading();
    const { listing } = await createOrUpdateListing(toListingInput(item, uploaded)).finally(stopLoading);
    return listing;
  };
}
