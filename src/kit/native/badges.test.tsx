import { truncateAmount } from './LDBadge';
import { determinePadding } from './LDPill';

it.each([
  [-1, ''],
  [0, ''],
  [1, '1'],
  [99, '99'],
  [100, '99+'],
])('a badge for %s says "%s"', (amount, text) => expect(truncateAmount(amount)).toBe(text));

it.each([
  ['with a border as large as without', [undefined, undefined, true], [7, 7]],
  ['narrower where it was told so', [undefined, 1, true], [7, 3]],
  ['as told on one side only', [2, undefined, false], [8, 8]],
] as const)('a pill is %s', (_what, [horizontal, vertical, border], [paddingHorizontal, paddingVertical]) =>
  expect(determinePadding(4, horizontal, vertical, border)).toEqual({ paddingHorizontal, paddingVertical }),
);
