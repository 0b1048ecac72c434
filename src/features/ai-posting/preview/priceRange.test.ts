import { readPriceRange } from './priceRange';

it.each([
  ['150', 0, true, true],
  ['110', -72, false, true],
  ['111', -70, true, true],
  ['190', 72, true, false],
  ['189', 70, true, true],
  ['250', 90, true, false],
  ['50', -90, false, true],
  ['', -90, false, true],
])('shows $%s between $100 and $200', (price, position, showsMin, showsMax) => {
  expect(readPriceRange(price, '100', '200')).toEqual({ position, showsMin, showsMax });
});

it('stays in the middle of a range that is one price', () => {
  expect(readPriceRange('40', '40', '40').position).toBe(0);
});
