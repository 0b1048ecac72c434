import { addWebsitePrefix } from './addWebsitePrefix';

it.each([
  [' shop.com ', 'https://shop.com'],
  ['http://shop.com', 'http://shop.com'],
  ['Https://Shop.com', 'https://Shop.com'],
  ['ftp://shop.com', 'https://ftp://shop.com'],
  ['shop.com/?to=https://a.b', 'https://shop.com/?to=https://a.b'],
  ['https://', ''],
  ['ttp', ''],
  ['  ', ''],
  [undefined, ''],
])('makes "%s" to "%s"', (typed, expected) => {
  expect(addWebsitePrefix(typed)).toBe(expected);
});
