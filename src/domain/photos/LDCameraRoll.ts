import { translate } from '@/config/texts/translate';
import { randomUUID } from '@/platform/device/random';
import { type Frame, photoFiles } from '@/platform/photos/photoFiles';
import { type LibraryRequest, photoLibrary } from '@/platform/photos/photoLibrary';
import { imagePickerMessages } from './image-picker/imagePicker.messages';

interface InDirectory {
  /** Directory for the photos, one for each purpose; see `deletePhotosAt`. */
  directoryPath: string;
}

/** Largest size of a copy, in pixels: both sides or neither. */
type Bounds = { width?: number; height?: number };

function readBounds({ width, height }: Bounds) {
  if (width !== undefined && height !== undefined) return { width, height };
  if (width === height) return undefined;
  throw new Error("The 'width' and 'height' have to be either both defined or both not.");
}

/** The phone's photos, and the app's own copies of them. */
export const LDCameraRoll = {
  /** Listens for photos that come or go. Answers how to stop that. */
  addListener: (_event: 'photosChanged', listener: () => void) => photoLibrary.onChange(listener),

  async getPhotos(request: LibraryRequest) {
    const { photos, endCursor, hasNextPage } = await photoLibrary.getPhotos(request);
    return {
      edges: photos.map((image) => ({ node: { image } })),
      page_info: { has_next_page: hasNextPage, end_cursor: endCursor },
    };
  },

  /** Albums, the first of which has the newest photos of all albums and no album id. */
  async getAlbums({ pageSize, offset }: { pageSize: number; offset: number }) {
    const end = offset + pageSize;
    if (offset > 0) return photoLibrary.getAlbums(offset - 1, end - 1);
    const [{ photos, totalCount }, { albums, hasNextPage }] = await Promise.all([
      photoLibrary.getPhotos({ first: 1 }),
      photoLibrary.getAlbums(0, end - 1),
    ]);
    const newest = {
      id: '',
      title: translate(imagePickerMessages.mostRecent),
      coverPhotoUri: photos[0]?.uri ?? '',
      numberOfPhotos: totalCount,
    };
    return { albums: [newest, ...albums], hasNextPage };
  },

  /** Keeps a photo that was just taken. */
  saveToCameraRoll: async ({ uri, directoryPath, ...bounds }: InDirectory & Bounds & { uri: string }) => ({
    id: randomUUID(),
    ...(await photoFiles.copy(uri, directoryPath, readBounds(bounds))),
  }),

  /** Saves photos in the order of their ids, one by one: several large ones would fill the phone's memory. */
  async savePhotosFromGallery({
    photoIds,
    directoryPath,
    ...bounds
  }: InDirectory & Bounds & { photoIds: readonly string[] }) {
    const within = readBounds(bounds);
    const photos = [];
    for (const id of photoIds) {
      photos.push({ id, ...(await photoFiles.copy(await photoLibrary.getFile(id), directoryPath, within)) });
    }
    return photos;
  },

  deletePhotosAt: (directoryPath: string) => photoFiles.removeAll(directoryPath),
  deletePhotoAtUrl: (uri: string) => photoFiles.remove(uri),

  rotatePhoto: ({
    uri,
    rotationDegree,
    directoryPath,
  }: InDirectory & { uri: string; rotationDegree: number }) =>
    photoFiles.rotate(uri, rotationDegree, directoryPath),
  cropPhoto: ({ uri, directoryPath, ...frame }: InDirectory & Frame & { uri: string }) =>
    photoFiles.crop(uri, frame, directoryPath),
  downloadRemotePhoto: async ({ urlToDownload, directoryPath }: InDirectory & { urlToDownload: string }) => ({
    filename: randomUUID(),
    isStored: true,
    ...(await photoFiles.copy(urlToDownload, directoryPath)),
  }),
  getImageSize: (uri: string) => photoFiles.measure(uri),

  /** Relative address to store, as the app's folders move; `buildPhotoUri` makes an address of it again. */
  extractRelativeUri: (uri: string) => photoFiles.store(uri),
  buildPhotoUri: (relativeUri: string) => photoFiles.restore(relativeUri),
};
