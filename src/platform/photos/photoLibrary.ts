import {
  addListener,
  getAlbumsAsync,
  getAssetContentUriAsync,
  getAssetInfoAsync,
  getAssetsAsync,
  MediaType,
  SortBy,
} from 'expo-media-library/legacy';
import { OS } from '../device/os';

export interface LibraryPhoto {
  id: string;
  /** For a preview: iPhones name photos here that only the library can open. */
  uri: string;
  width: number;
  height: number;
}

export interface LibraryAlbum {
  id: string;
  title: string;
  coverPhotoUri: string;
  numberOfPhotos: number;
}

export interface LibraryRequest {
  first: number;
  after?: string;
  albumId?: string;
}

/** The phone's photos, the newest first. */
export const photoLibrary = {
  async getPhotos({ first, after, albumId }: LibraryRequest) {
    const { assets, endCursor, hasNextPage, totalCount } = await getAssetsAsync({
      first,
      after,
      album: albumId,
      mediaType: MediaType.photo,
      sortBy: [[SortBy.creationTime, false]],
    });
    const photos: LibraryPhoto[] = assets.map(({ id, uri, width, height }) => ({ id, uri, width, height }));
    return { photos, endCursor, hasNextPage, totalCount };
  },

  /** A part of the albums, as each is looked into. Those without a photo are left out. */
  async getAlbums(start: number, end: number) {
    const all = await getAlbumsAsync({ includeSmartAlbums: true });
    const found = await Promise.all(
      all.slice(start, end).map(async ({ id, title }): Promise<LibraryAlbum> => {
        const { assets, totalCount } = await getAssetsAsync({
          first: 1,
          album: id,
          mediaType: MediaType.photo,
          sortBy: [[SortBy.creationTime, false]],
        });
        return { id, title, coverPhotoUri: assets[0]?.uri ?? '', numberOfPhotos: totalCount };
      }),
    );
    return {
      albums: found.filter(({ numberOfPhotos }) => numberOfPhotos > 0),
      hasNextPage: end < all.length,
    };
  },

  /** A file that can be read; one that lies in the cloud is fetched first. */
  async getFile(id: string): Promise<string> {
    // `getAssetInfoAsync` also reads where the photo was taken, for which Android wants a permission.
    if (OS === 'android') return getAssetContentUriAsync(id);
    const { localUri, uri } = await getAssetInfoAsync(id);
    return localUri ?? uri;
  },

  /** Tells of changes to the library. Answers how to stop hearing. */
  onChange(listener: () => void) {
    const subscription = addListener(listener);
    return () => subscription.remove();
  },
};
