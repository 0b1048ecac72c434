import { GetCategoryTaxonomyDocument } from '@/graphql/generated/app';
import { TestBackend } from '../../testing/testBackend';
import { categoryLine, liesIn } from './categoryTree';

it('answers a tree whose leaves have no list of children', async () => {
  const { data } = await new TestBackend().ask(GetCategoryTaxonomyDocument, {});
  const tree = data?.getTaxonomy?.children ?? [];
  const vehicles = tree.find(({ label }) => label === 'Vehicles');
  expect(vehicles?.children?.[0]).toMatchObject({ id: '5.1', currentLevelId: '1', level: 2, children: null });
  expect(tree.find(({ label }) => label === 'Pet supplies')?.children).toBeNull();
});

it('compares categories by whole levels', () => {
  expect(categoryLine('4.1.3').map(({ label }) => label)).toEqual([
    'Clothing & accessories',
    'Women',
    "Women's shoes",
  ]);
  expect([liesIn('5.1.2', '5.1'), liesIn('5.1', '5.1'), liesIn('5.12', '5.1')]).toEqual([true, true, false]);
});
