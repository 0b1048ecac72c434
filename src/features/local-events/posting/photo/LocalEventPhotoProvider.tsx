import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { CameraRollPhoto } from '@/domain/photos/useCameraRoll';
import { useUploadPhotoFiles } from '@/domain/photos/useUploadPhotoFiles';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import type { Placement } from '@/kit/native/zoomAt';
import { readPhotoIds } from '../form/buildLocalEventFormData';
import type { EventPhotoIds } from '../form/transformLocalEventPost';
import { useEventToEdit } from '../LocalEventEditProvider';

/** Folder for the photos of an event until it is posted. */
export const EVENT_POSTING_DIRECTORY_PATH = 'LindoraEventPostingPhotos';

/** A photo and how it lies in its frame; a new one lies in the middle. */
export interface PhotoToFrame {
  original: CameraRollPhoto;
  /** The photo as it was turned. */
  turned?: CameraRollPhoto;
  placement?: Placement;
}

interface FramedPhoto extends PhotoToFrame {
  cropped: CameraRollPhoto;
}

interface EventPhotos {
  /** Picture on show; for an event that is changed, at first its present one. */
  imageUrl?: string;
  hasChanged: boolean;
  photo?: FramedPhoto;
  /** New photo that still has to be framed: until then the last photo stays. */
  photoToFrame?: PhotoToFrame;
  setPhotoToFrame: (photo: PhotoToFrame) => void;
  setPhoto: (photo: FramedPhoto) => void;
  forgetPhoto: () => void;
  /** Answers the ids for the server; none without a photo. What is chosen until `isReady` counts. */
  uploadPhotos: (isReady: () => Promise<void>) => Promise<EventPhotoIds>;
}

const EventPhotosContext = createContext<EventPhotos | null>(null);

export function useEventPhotos(): EventPhotos {
  const photos = useContext(EventPhotosContext);
  if (!photos) throw new Error('useEventPhotos needs a LocalEventPhotoProvider above it');
  return photos;
}

const emptyDirectory = () => LDCameraRoll.deletePhotosAt(EVENT_POSTING_DIRECTORY_PATH).catch(() => undefined);

export function LocalEventPhotoProvider({ children }: PropsWithChildren) {
  const event = useEventToEdit();
  const uploadPhotoFiles = useUploadPhotoFiles();
  // The initial photo is taken once, like the form's values.
  const [initial] = useState(() => ({
    imageUrl: event?.feedImageUrl ?? undefined,
    ids: readPhotoIds(event),
  }));
  const [kept, setKept] = useState<typeof initial | undefined>(initial);
  const [photo, setPhoto] = useState<FramedPhoto>();
  const [photoToFrame, setPhotoToFrame] = useState<PhotoToFrame>();

  useEffect(() => () => void emptyDirectory(), []);

  const getNewest = useStableCallback(() => ({ photo, ids: kept?.ids }));
  async function uploadPhotos(isReady: () => Promise<void>): Promise<EventPhotoIds> {
    const { photo: sent, ids = {} } = getNewest();
    if (!sent) return ids;
    const [fullResUUID, croppedUUID] = await uploadPhotoFiles([sent.original.uri, sent.cropped.uri]);
    await isReady();
    // Another photo may have been chosen meanwhile.
    return getNewest().photo === sent ? { fullResUUID, croppedUUID } : uploadPhotos(isReady);
  }

  return (
    <EventPhotosContext
      value={{
        imageUrl: photo?.cropped.uri ?? kept?.imageUrl,
        hasChanged: photo !== undefined || kept !== initial,
        photo,
        photoToFrame,
        setPhotoToFrame,
        setPhoto,
        forgetPhoto() {
          setPhoto(undefined);
          setPhotoToFrame(undefined);
          setKept(undefined);
          emptyDirectory();
        },
        uploadPhotos,
      }}
    >
      {children}
    </EventPhotosContext>
  );
}
