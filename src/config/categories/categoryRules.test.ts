import { isCarsAndTrucks, isCategoryANonShippableCategory } from './categoryRules';

test('takes whole levels for a category', () => {
  const ids = ['5.1', '5.1.234', '5.10', '5.6.12', '5.7', '5', '', undefined];
  expect(ids.filter(isCarsAndTrucks)).toEqual(['5.1', '5.1.234']);
  expect(ids.filter(isCategoryANonShippableCategory)).toEqual(['5.1', '5.1.234', '5.6.12']);
});
