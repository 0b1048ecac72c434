import { unsentPhotoDirectoryOf } from '@/domain/chat/unsentPhotoDirectoryOf';
import { logError } from '@/platform/debugLog';
import { photoFiles } from '@/platform/photos/photoFiles';
import type { PickedPhoto } from '@/platform/photos/photoPicker';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import type { LocalPhoto } from '@/state/slices/messages';
import { store } from '@/state/store';

function hasUnsentPhotos() {
  const { localMessages, failedMessages } = store.getState().messages;
  const unsent = [localMessages, failedMessages].flatMap((lists) => Object.values(lists).flat());
  return unsent.some((message) => message?.photo);
}

/** Phones delete what the picker hands over; a copy can be sent again, also after a restart. */
export async function keepPhoto({ uri, width, height }: PickedPhoto): Promise<LocalPhoto> {
  const directory = unsentPhotoDirectoryOf(selectSessionUserId(store.getState()) ?? '');
  try {
    // Copies of earlier photos are deleted once the server has all of them.
    if (!hasUnsentPhotos()) await photoFiles.removeAll(directory);
    const copy = await photoFiles.copy(uri, directory);
    return { ...copy, file: photoFiles.store(copy.uri) };
  } catch (error) {
    // Photos that can't be copied are sent as they are: the server may know their format.
    logError(error, 'Photo for a message');
    return { uri, file: uri, width, height };
  }
}
