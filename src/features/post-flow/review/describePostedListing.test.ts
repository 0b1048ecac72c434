import type { PostedListing } from '@/domain/selling/useItemPost';
import { describePostedListing } from './describePostedListing';

const post = (categoryId: string, attributes: Record<string, string[]>): PostedListing =>
  ({
    title: 'Little runabout',
    conditionText: 'USED',
    listingCategory: {
      categoryV2: { id: categoryId },
      categoryAttributeMap: Object.entries(attributes).map(([attributeName, attributeValue], index) => ({
        attributeName,
        attributeValue,
        attributePriority: 10 - index,
      })),
    },
  }) as unknown as PostedListing;

const name = { year: ['2015'], make: ['Ford'], model: ['Focus'] };

test.each([
  [
    'a vehicle by its name and papers',
    post('5.1', { ...name, miles: ['81,000'], titleStatus: ['clean'] }),
    { title: '2015 Ford Focus', lines: ['SE', '81,000 miles', 'Clean title'] },
  ],
  ['one that little is known of', post('5.1', name), { title: '2015 Ford Focus', lines: ['SE', 'Used'] }],
  [
    'one without a model by its title',
    post('5.1', { year: ['2015'], make: ['Ford'] }),
    { title: 'Little runabout', lines: ['SE', 'Used'] },
  ],
  [
    'a thing by what matters most',
    post('3.2', { a: ['1'], b: ['2'], c: ['3', '4'], d: ['5'] }),
    { title: 'Little runabout', lines: ['5', '3, 4', '2'] },
  ],
])('describes %s', (_, listing, description) => {
  expect(describePostedListing(listing, 'SE')).toEqual(description);
});
