import { createListeners } from '../createListeners';
import type { LibraryAlbum, LibraryPhoto, LibraryRequest } from './photoLibrary';

/** A browser has no library: these lie beside the page, and chosen files come before them. */
const samples: LibraryPhoto[] = Array.from({ length: 12 }, (_, index) => {
  const isWide = (index + 1) % 3 !== 0;
  return {
    id: `sample-${index + 1}`,
    uri: `/library/${index + 1}.webp`,
    width: isWide ? 1200 : 900,
    height: isWide ? 900 : 1200,
  };
});
let chosen: LibraryPhoto[] = [];
const changes = createListeners();

const all = () => [...chosen, ...samples];

/** Files that the person chose or a photo that they took. */
export function addToPhotoLibrary(photos: readonly LibraryPhoto[]) {
  chosen = [...photos, ...chosen];
  changes.tell();
}

export const photoLibrary = {
  async getPhotos({ first, after }: LibraryRequest) {
    const start = after ? all().findIndex(({ id }) => id === after) + 1 : 0;
    const photos = all().slice(start, start + first);
    return {
      photos,
      endCursor: photos.at(-1)?.id ?? '',
      hasNextPage: start + first < all().length,
      totalCount: all().length,
    };
  },
  getAlbums: async (_start: number, _end: number) => ({ albums: [] as LibraryAlbum[], hasNextPage: false }),
  getFile: async (id: string) => all().find((photo) => photo.id === id)?.uri ?? id,
  onChange: changes.add,
};
