import {
  CategoryLevel,
  extractCategoryIdByLevel,
  getCategory,
  getCategoryAncestorList,
  isCategoryLeafNode,
  sortCategoriesById,
} from './categoryTree';

const tree = {
  children: [
    { id: '5', label: 'Home', children: [{ id: '5.1', label: 'Lamps' }] },
    { id: '51', label: 'Cars' },
    {
      id: '6',
      label: 'Garden',
      children: [{ id: '6.2', label: 'Tools', children: [{ id: '6.2.9', label: 'Rakes' }] }],
    },
  ],
};

test('finds a category by whole levels, with its parent', () => {
  expect(getCategory(tree, '5.1').map((node) => node?.label)).toEqual(['Lamps', 'Home']);
  expect(getCategory(tree, '51').map((node) => node?.label)).toEqual(['Cars', undefined]);
  expect(getCategoryAncestorList(tree, '6.2.9').map(({ label }) => label)).toEqual([
    'Garden',
    'Tools',
    'Rakes',
  ]);
});

test('knows nothing of ids outside of the tree, nor before it is loaded', () => {
  expect(getCategory(tree, '5.12')).toEqual([undefined, undefined]);
  expect(getCategory(undefined, '5')).toEqual([undefined, undefined]);
  expect(['5', '5.1', '5.12', ''].map((id) => isCategoryLeafNode(tree, id))).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

test('cuts ids to a level and sorts them by number', () => {
  expect(extractCategoryIdByLevel(CategoryLevel.L2, '6.2.9')).toBe('6.2');
  expect(extractCategoryIdByLevel(CategoryLevel.L2, '6')).toBeUndefined();
  expect(['5.12', '10', '5.2', '5'].sort(sortCategoriesById)).toEqual(['5', '5.2', '5.12', '10']);
});
