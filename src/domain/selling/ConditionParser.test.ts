import { ConditionParser } from './ConditionParser';

test.each([
  [100, false, 'New'],
  [60, false, 'Open box'],
  [60, true, 'Nearly new'],
  [20, false, 'For parts'],
  [50, false, 'Other'],
  [120, false, 'Other'],
  [-20, true, 'Other'],
])('condition %d (of a car: %s) reads "%s"', (condition, isCar, text) => {
  expect(ConditionParser.conditionNumberToString(condition, isCar)).toBe(text);
});
