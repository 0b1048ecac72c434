import { calculateListingDetailImageHeightForListing } from './calculateListingDetailImageHeightForListing';

const image = (width: number, height: number) => ({ url: 'photo.webp', width, height });
const wide = { detailSquare: image(400, 400), detailFull: image(800, 600) };

test.each([
  ['a square one', true, wide, 390],
  ['a whole one', false, wide, 312.28],
  ['a wide one where there is no square', true, { detailFull: image(800, 700) }, 341.25],
  ['a very high one', false, { detailFull: image(300, 900) }, 548.6],
  ['one without a size', false, { detailFull: image(0, 0) }, 312.28],
  ['none', true, undefined, 312.28],
])('photos are as high as %s', (_, prefersSquare, photo, expected) => {
  const listing = { photos: photo && [photo] };
  const height = calculateListingDetailImageHeightForListing(844, 390, prefersSquare, listing);
  expect(height).toBeCloseTo(expected, 1);
});
