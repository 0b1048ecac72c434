import { getItemImageCarouselPropsForListing } from './getItemImageCarouselPropsForListing';
import { getPriceDropDisplayStringForListing } from './getPriceDropDisplayStringForListing';
import type { KnownListing } from './listingRules';

test.each<[KnownListing, string | undefined]>([
  [{ price: '80', originalPrice: '1250.00' }, '$1,250'],
  [{ price: '9', originalPrice: '10.50' }, '$10.50'],
  [{ price: '80', originalPrice: '80' }, undefined],
  [{ price: '80', originalPrice: null }, undefined],
  [{ price: '80', originalPrice: '100', isMerchantItem: true }, undefined],
  [undefined, undefined],
])('%j was once %s', (listing, text) => {
  expect(getPriceDropDisplayStringForListing(listing)).toBe(text);
});

test('takes for each use the best size that a photo has', () => {
  const image = (url: string) => ({ url, width: 100, height: 50 });
  const photos = [
    { uuid: 'p-1', list: { url: 'list' }, detail: image('detail'), detailSquare: image('cut') },
  ];
  const [photo] = getItemImageCarouselPropsForListing({ title: 'Lamp', photos }).images;
  expect(photo).toEqual({
    id: 'p-1',
    thumb: { alt: 'Lamp Thumbnail', src: 'list', width: 250, height: 250 },
    main: { alt: 'Lamp', src: 'detail', width: 100, height: 50 },
    detail: { alt: 'Lamp', src: 'detail', width: 100, height: 50 },
  });
  const withoutList = [{ ...photos[0], list: null }];
  const square = getItemImageCarouselPropsForListing({ title: 'Lamp', photos: withoutList }, true);
  expect(square.images[0]?.main.src).toBe('cut');
  expect(getItemImageCarouselPropsForListing({}).images).toEqual([]);
});
