import type { ListingPhoto } from '@/graphql/generated/schema';

type Variants = Pick<ListingPhoto, 'detailSquare' | 'detailFull'>;

/** The photo as its seller cut it, else the whole one. */
export function getMainVariant({ detailSquare, detailFull }: Variants) {
  const { url, width, height } = detailSquare ?? detailFull ?? {};
  return { url: url ?? '', width: width ?? 0, height: height ?? 0 };
}

/** A photo without a width can't be shown. */
export const getShownPhotos = <Photo extends Variants>(photos: readonly Photo[] | null | undefined) =>
  photos?.filter((photo) => getMainVariant(photo).url && getMainVariant(photo).width) ?? [];
