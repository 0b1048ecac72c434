import type { Image, ListingPhoto } from '@/graphql/generated/schema';

type Size = Exclude<keyof ListingPhoto, '__typename' | 'uuid' | 'mainImage'>;

interface PhotographedListing {
  title?: string | null;
  photos?: readonly ListingPhoto[] | null;
}

const THUMBNAIL = 250;

const mainSizes: readonly Size[] = ['medium', 'detail', 'detailFull', 'list'];
const squareSizes: readonly Size[] = ['list', 'squareMedium', 'detailSquare', 'detailFull'];
const detailSizes: readonly Size[] = ['detailFull', 'medium', 'detail', 'list'];

/** The first of these sizes that the photo has. */
const pick = (photo: ListingPhoto, sizes: readonly Size[]) =>
  sizes.map((size) => photo[size]).find((image) => image);

const describe = (image: Image | null | undefined, alt: string) => ({
  alt,
  src: image?.url ?? '',
  width: image?.width ?? undefined,
  height: image?.height ?? undefined,
});

const nothing = { alt: '', src: '', width: 10, height: 10 };
const fallbackImage = { id: '', thumb: nothing, main: nothing, detail: nothing };

/** An item's photos, each in the sizes for the strip below, the page and the whole screen. */
export function getItemImageCarouselPropsForListing(listing: PhotographedListing, square = false) {
  const title = listing.title ?? '';
  const images = (listing.photos ?? []).map((photo) => {
    const thumb = describe(pick(photo, ['list', 'detail']), `${title} Thumbnail`);
    return {
      id: photo.uuid,
      thumb: { ...thumb, width: thumb.width || THUMBNAIL, height: thumb.height || THUMBNAIL },
      main: describe(pick(photo, square ? squareSizes : mainSizes), title),
      detail: describe(pick(photo, detailSizes), title),
    };
  });
  return { images, fallbackImage };
}
