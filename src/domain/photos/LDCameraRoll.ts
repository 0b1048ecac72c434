import { defineMessage } from 'react-intl';
import { translate } from '@/config/texts/translate';
import { type Frame, photoFiles } from '@/platform/photoFiles';
import { type LibraryRequest, photoLibrary } from '@/platform/photoLibrary';
import { randomUUID } from '@/platform/random';

const mostRecentAlbumTitle = defineMessage({
  id: 'ld-camera-roll.most-recent-album-title',
  defaultMessage: 'Recent photos',
  description: 'Name of the album with the newest photos of the phone',
});

interface InDirectory {
  /** One for each purpose; see `deletePhotosAt`. */
  directoryPath: string;
}

/** The phone's photos, and the app's own copies of them. */
export const LDCameraRoll = {
  /** Answers how to stop hearing that photos have come or gone. */
  addListener: (_event: 'photosChanged', listener: () => void) => photoLibrary.onChange(listener),

  async getPhotos(request: LibraryRequest) {
    const { photos, endCursor, hasNextPage } = await photoLibrary.getPhotos(request);
    return {
      edges: photos.map((image) => ({ node: { image } })),
      page_info: { has_next_page: hasNextPage, end_cursor: endCursor },
    };
  },

  /** Begins with the newest photos of all albums, which have no album id. */
  async getAlbums({ pageSize, offset }: { pageSize: number; offset: number }) {
    const [{ photos }, albums] = await Promise.all([
      photoLibrary.getPhotos({ first: 1 }),
      photoLibrary.getAlbums(),
    ]);
    const newest = {
      id: '',
      title: translate(mostRecentAlbumTitle),
      coverPhotoUri: photos[0]?.uri ?? '',
      numberOfPhotos: 0,
    };
    return [newest, ...albums].slice(offset, offset + pageSize);
  },

  /** Keeps a photo that was just taken. */
  saveToCameraRoll: async ({ uri, directoryPath }: InDirectory & { uri: string }) => ({
    id: randomUUID(),
    ...(await photoFiles.copy(uri, directoryPath)),
  }),

  /** In the order of the ids, one after another: several large photos at once would fill the phone's memory. */
  async savePhotosFromGallery({ photoIds, directoryPath }: InDirectory & { photoIds: readonly string[] }) {
    const photos = [];
    for (const id of photoIds) {
      photos.push({ id, ...(await photoFiles.copy(await photoLibrary.getFile(id), directoryPath)) });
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

  /** What to store of an address, as the app's folders move; `buildPhotoUri` makes an address of it again. */
  extractRelativeUri: (uri: string) => photoFiles.store(uri),
  buildPhotoUri: (relativeUri: string) => photoFiles.restore(relativeUri),
};
