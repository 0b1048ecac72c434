interface ImageVariant {
  url?: string | null;
  width?: number | null;
  height?: number | null;
}

type VariantName = 'detailFull' | 'detail' | 'detailSquare' | 'square' | 'squareSmall' | 'small' | 'list';

/** A photo in the sizes in which the server keeps it, as far as a document has selected them. */
type ListingPhoto = { [Name in VariantName]?: ImageVariant | null };

/** Gives the first size that the photo has. */
const pickFirst =
  (...names: readonly VariantName[]) =>
  <Photo extends ListingPhoto>(photo: Photo | null | undefined) => {
    const name = names.find((candidate) => photo?.[candidate]);
    return (name && photo?.[name]) || undefined;
  };

/** Which size of a listing's photo fits which use. */
export const ListingPhotoUtils = {
  firstNonSquareImageVariant(photo: ListingPhoto | null | undefined) {
    const variants = [photo?.detailFull, photo?.detail, photo?.small, photo?.list];
    return variants.find((variant) => variant && variant.height !== variant.width) ?? undefined;
  },
  imageVariantForFeedTiles: pickFirst('squareSmall', 'list', 'detail'),
  imageVariantForFeedSellerAdTiles: pickFirst('square', 'squareSmall', 'list', 'detail'),
  lowestResNonSquareImageVariant: pickFirst('small', 'detail'),
  highestResNonSquareImageVariant: pickFirst('detailFull', 'detail', 'small'),
  lowestResSquareImageVariant: pickFirst('squareSmall', 'square', 'detailSquare', 'small', 'detail'),
  highestResSquareImageVariant: pickFirst('detailSquare', 'square', 'squareSmall', 'detail'),
  lowestResImageVariant: pickFirst('small', 'squareSmall', 'list', 'square', 'detail', 'detailFull'),
  highestResImageVariant: pickFirst(
    'detailFull',
    'detail',
    'detailSquare',
    'square',
    'small',
    'squareSmall',
    'list',
  ),
};
