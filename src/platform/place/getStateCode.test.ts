import { getStateCode } from './getStateCode';

test.each([
  ['Illinois', 'IL'],
  [' new york', 'NY'],
  ['IL', 'IL'],
  ['Ontario', 'Ontario'],
])('"%s" is %s', (name, code) => {
  expect(getStateCode(name)).toBe(code);
});
