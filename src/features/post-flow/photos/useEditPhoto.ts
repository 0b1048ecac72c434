import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { usePresentError } from '@/frame/usePresentError';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { usePhotoSelection } from './usePhotoSelection';

/** Opens a photo in its editor, which works on files: one of a posted listing is fetched first. */
export function useEditPhoto() {
  const { draft } = useListingDraft();
  const { directoryPath } = usePhotoSelection();
  const { startLoading, stopLoading } = useLoadingState();
  const presentError = usePresentError();

  const fetchFile = async (photo: DraftPhoto): Promise<DraftPhoto> => {
    if (!photo.uuid) return photo;
    startLoading();
    try {
      return {
        ...photo,
        ...(await LDCameraRoll.downloadRemotePhoto({ urlToDownload: photo.uri, directoryPath })),
      };
    } finally {
      stopLoading();
    }
  };

  return async function editPhoto(photo: DraftPhoto) {
    try {
      const file = await fetchFile(photo);
      const isCover = photo.id === draft.coverPhotoOriginal?.id;
      LDNavigation.performWhenAvailable(() =>
        isCover
          ? LDNavigation.navigateToRoute(LDNavigableRoute.PostFlowCoverPhotoEdit, {
              photo: file,
              edits: draft.coverPhotoEdits,
            })
          : LDNavigation.navigateToRoute(LDNavigableRoute.PostFlowPhotoEdit, { photo: file }),
      );
    } catch (error) {
      presentError({ error });
    }
  };
}
