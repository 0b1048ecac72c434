import type { DraftPhoto, ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { autoSquareCrop } from '../loading/autoSquareCrop';

type Photos = Pick<ListingDraft, 'coverPhotoOriginal' | 'coverPhotoSquare' | 'coverPhotoEdits' | 'photos'>;

const isSame = (one: DraftPhoto, other: DraftPhoto | undefined) =>
  one.id === other?.id && one.uri === other.uri;

/** The photos of a listing, the cover first. */
export const listPhotos = ({ coverPhotoOriginal, photos = [] }: Photos): DraftPhoto[] =>
  coverPhotoOriginal ? [coverPhotoOriginal, ...photos] : photos;

/** Makes the first of these the cover. Only another cover needs another square. */
export async function arrangePhotos(
  [cover, ...photos]: readonly DraftPhoto[],
  current: Photos,
  directoryPath: string,
): Promise<Photos> {
  if (!cover) {
    return { coverPhotoOriginal: undefined, coverPhotoSquare: undefined, coverPhotoEdits: undefined, photos };
  }
  if (isSame(cover, current.coverPhotoOriginal) && current.coverPhotoSquare) return { photos };
  return {
    coverPhotoOriginal: cover,
    coverPhotoSquare: await autoSquareCrop(cover, directoryPath),
    coverPhotoEdits: undefined,
    photos,
  };
}
