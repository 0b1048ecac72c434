import {
  mergeVehicleAndCategoryAttributes,
  sortCategoriesByPriority,
  splitCategories,
} from './categoryAttributes';

const attribute = (attributePriority: number) => ({
  attributeName: `attribute${attributePriority}`,
  attributeUILabel: `Attribute ${attributePriority}`,
  attributeValue: ['yes'],
  attributePriority,
});

const attributes = (count: number) => Array.from({ length: count }, (_, index) => attribute(index));

test.each([
  [0, undefined, undefined],
  [2, 2, undefined],
  [3, 3, undefined],
  [20, 3, 12],
])('%d attributes are split into %s and %s', (count, primary, secondary) => {
  const incomplete = [
    { ...attribute(50), attributeUILabel: '' },
    { ...attribute(51), attributeValue: [] },
  ];
  const split = splitCategories([...incomplete, ...attributes(count)]);
  expect([split.primary?.length, split.secondary?.length]).toEqual([primary, secondary]);
});

test('sorts a copy, the smallest priority first', () => {
  const given = [attribute(2), attribute(1)];
  expect(sortCategoriesByPriority(given)).toEqual([attribute(1), attribute(2)]);
  expect(given[0]).toEqual(attribute(2));
  expect(sortCategoriesByPriority(null)).toEqual([]);
});

test('what the seller tells wins over the record of the vehicle', () => {
  const told = [
    { attributeName: 'miles', attributeValue: ['1,081,000'] },
    { attributeName: 'color', attributeValue: ['red'] },
    { attributeName: 'color', attributeValue: ['blue', 'green'] },
    { attributeName: 'options', attributeValue: ['Sunroof', 'Tow bar'] },
    { attributeName: 'make', attributeValue: [] },
    { attributeName: 'constructor', attributeValue: ['?'] },
  ];
  const vehicle = { vehicleMake: 'Ford', vehicleColor: 'white' };
  expect(mergeVehicleAndCategoryAttributes(told, vehicle)).toEqual({
    vehicleMake: 'Ford',
    vehicleColor: 'blue',
    vehicleMiles: '1081000',
    vehicleOptions: ['Sunroof', 'Tow bar'],
  });
  expect(mergeVehicleAndCategoryAttributes(undefined, undefined)).toEqual({ vehicleFundamentals: [] });
});
