import { calculateDataDistribution, NOT_APPLICABLE } from '@/domain/feed/debug/distributions';
import { pricePredicate } from '@/domain/feed/debug/tilePredicates';
import type { FeedTile } from '@/domain/feed/tiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { createCompareAnnotatedDataFunc } from './compareAnnotatedData';

it('counts by title and suffix, adds up given values, and leaves out what has no bucket', () => {
  const items = [
    { title: 'Shipping', suffix: 'Promoted' },
    'Shipping',
    { title: 'Shipping' },
    { title: 'Sofas', value: 7 },
    { title: 'Sofas', value: 2 },
    undefined,
  ];
  expect(calculateDataDistribution(items, (item) => item)).toEqual({
    counts: {
      'Shipping - Promoted': { title: 'Shipping', suffix: 'Promoted', value: 1 },
      Shipping: { title: 'Shipping', value: 2 },
      Sofas: { title: 'Sofas', value: 9 },
    },
    total: 5,
  });
});

it.each([
  ['25', '$20 < $30'],
  ['30', '$20 < $30'],
  ['0', '$-10 < $0'],
])('puts a price of %s into %s', (price, band) => {
  const tile = {
    tileType: ModularFeedTileType.Listing,
    tileId: '1',
    listing: { price },
  } as unknown as FeedTile;
  expect(pricePredicate(tile)).toBe(band);
});

it.each([
  ['Key', ['$0 < $10', '$20 < $30', '$100 < $110', NOT_APPLICABLE]],
  ['Value', ['$100 < $110', NOT_APPLICABLE, '$0 < $10', '$20 < $30']],
] as const)('sorts prices by %s', (sortType, expected) => {
  const entries = [
    { title: NOT_APPLICABLE, value: 3 },
    { title: '$100 < $110', value: 9 },
    { title: '$20 < $30', value: 1 },
    { title: '$0 < $10', value: 1 },
  ];
  expect(entries.sort(createCompareAnnotatedDataFunc(sortType)).map(({ title }) => title)).toEqual(expected);
});

it('sorts bands by their rank, and the same title without suffix first', () => {
  const entries = [
    { title: '> 7 days', rank: 3, value: 1 },
    { title: '0 - 24 hours', rank: 0, suffix: 'Promoted', value: 1 },
    { title: '0 - 24 hours', rank: 0, value: 1 },
  ];
  const sorted = entries.sort(createCompareAnnotatedDataFunc('Key'));
  expect(sorted.map(({ title, suffix = '' }) => title + suffix)).toEqual([
    '0 - 24 hours',
    '0 - 24 hoursPromoted',
    '> 7 days',
  ]);
});
