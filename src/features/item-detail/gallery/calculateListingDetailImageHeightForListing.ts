import type { ListingPhoto } from '@/graphql/generated/schema';

const squares = ['detailSquare', 'square', 'squareSmall', 'list'] as const;

/** The widest square of a photo; of two alike the earlier one. */
const findSquare = (photo: ListingPhoto) =>
  squares
    .flatMap((name) => photo[name] ?? [])
    .filter(({ width, height }) => width === height)
    .reduce<ListingPhoto['detail']>(
      (best, one) => ((one.width ?? 0) > (best?.width ?? 0) ? one : best),
      null,
    );

/** Height of the photos on an item's page: that of the first one, but never so high that the price lies below it. */
export function calculateListingDetailImageHeightForListing(
  availableHeight: number,
  imageWidth: number,
  prefersSquare: boolean,
  listing: { photos?: readonly ListingPhoto[] | null } | undefined,
): number {
  const lowest = 0.37 * availableHeight;
  const photo = listing?.photos?.[0];
  const { width, height } =
    (prefersSquare && photo && findSquare(photo)) || photo?.detailFull || photo?.detail || {};
  if (!width || !height) return lowest;
  return Math.min(0.65 * availableHeight, Math.max(lowest, (imageWidth * height) / width));
}
