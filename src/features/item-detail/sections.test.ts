import { getItemDetailSections } from './sections';
import { createListing } from './testing/createListing';

const category = createListing().listingCategory;
const brand = { attributeName: 'Brand', attributeValue: ['Trek'], attributePriority: 1 };

test.each([
  ['a bare item', createListing({ description: ' \n', seller: { name: '' } }), []],
  ['an ordinary item', createListing(), ['SellerProfile', 'Description']],
  [
    'an item with facts',
    createListing({ listingCategory: category && { ...category, categoryAttributeMap: [brand] } }),
    ['Details', 'SellerProfile', 'Description'],
  ],
])('%s', (_, listing, sections) => {
  expect(getItemDetailSections(listing)).toEqual(sections);
});
