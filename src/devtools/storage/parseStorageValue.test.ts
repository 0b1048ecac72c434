import { parseStorageValue } from './parseStorageValue';

test.each([
  ['abc', 'abc'],
  ['0', '0'],
  ['null', 'null'],
  ['42', 42],
  ['{"slice":"{\\"on\\":true}","count":1}', { slice: { on: true }, count: 1 }],
  ['["1","a"]', { 0: 1, 1: 'a' }],
])('the stored text %s is shown as what it holds', (text, value) => {
  expect(parseStorageValue(text)).toEqual(value);
});
