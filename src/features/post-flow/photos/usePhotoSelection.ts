import { useIntl } from 'react-intl';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto, ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useActionSheet } from '@/frame/useActionSheet';
import { usePresentError } from '@/frame/usePresentError';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { usePhotoDirectory } from '../loading/usePhotoDirectory';
import { arrangePhotos, listPhotos } from './arrangePhotos';
import { useWorkingSelection } from './PhotoSelectionProvider';
import { photoMessages as messages } from './photos.messages';

export const MAX_NUMBER_OF_PHOTOS = 12;

/** The photos of the draft and of the choice that is being made. */
export function usePhotoSelection() {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  const { draftSelectedPhotos, setDraftSelectedPhotos } = useWorkingSelection();
  const actionSheet = useActionSheet();
  const selectedPhotos = listPhotos(draft);
  const directoryPath = usePhotoDirectory();
  const { startLoading, stopLoading } = useLoadingState();
  const presentError = usePresentError();

  const arrange = async (photos: readonly DraftPhoto[]) =>
    updateDraft(await arrangePhotos(photos, draft, directoryPath));

  /** The next cover of a posted listing is fetched, to cut its square: nothing else may change the photos meanwhile. */
  const rearrange = async (photos: readonly DraftPhoto[]) => {
    const [cover] = photos;
    if (cover?.uuid && cover.id !== draft.coverPhotoOriginal?.id) startLoading();
    try {
      await arrange(photos).finally(stopLoading);
    } catch (error) {
      presentError({ error });
    }
  };

  /** Photos of the library are copied: what the picker shows is a preview, and may be deleted there. */
  const doneWithPhotos = async () => {
    const photoIds = draftSelectedPhotos.filter(({ isStored }) => !isStored).map(({ id }) => id);
    const copies = await LDCameraRoll.savePhotosFromGallery({ photoIds, directoryPath });
    const byId = new Map(copies.map((copy) => [copy.id, { ...copy, isStored: true }]));
    await arrange(draftSelectedPhotos.map((photo) => byId.get(photo.id) ?? photo));
  };

  const showDeleteDraftPhotoActionSheet = (index: number) =>
    actionSheet.show(
      {
        options: [formatMessage(messages.remove), formatMessage(messages.cancel)],
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
      },
      (choice) => {
        if (choice === 0) setDraftSelectedPhotos(draftSelectedPhotos.filter((_, place) => place !== index));
      },
    );

  const updatePhoto = async (
    id: string,
    changes: Partial<Pick<DraftPhoto, 'uri' | 'uuid' | 'width' | 'height'>>,
  ) =>
    updateDraft({
      photos: draft.photos?.map((photo) => (photo.id === id ? { ...photo, ...changes } : photo)),
    });

  return {
    draftSelectedPhotos,
    setDraftSelectedPhotos,
    selectedPhotos,
    maxNumberOfPhotos: MAX_NUMBER_OF_PHOTOS,
    directoryPath,
    doneWithPhotos,
    showDeleteDraftPhotoActionSheet,
    updatePhoto,
    setSelectedPhotos: (changes: Pick<ListingDraft, 'coverPhotoSquare' | 'coverPhotoOriginal' | 'photos'>) =>
      updateDraft(changes),
    removePhoto: (id: string) => rearrange(selectedPhotos.filter((photo) => photo.id !== id)),
    setPhotoAsCoverPhoto: (cover: DraftPhoto) =>
      rearrange([cover, ...selectedPhotos.filter(({ id }) => id !== cover.id)]),
  };
}
