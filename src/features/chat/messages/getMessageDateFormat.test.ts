import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { getMessageDateFormat } from './getMessageDateFormat';

const now = new Date(2025, 2, 12, 0, 10);

it.each([
  [new Date(2025, 2, 12, 0, 5), '12:05 AM'],
  [new Date(2025, 2, 11, 23, 55), 'Tue 11:55 PM'],
  [new Date(2025, 2, 6, 9, 0), 'Thu 9:00 AM'],
  [new Date(2025, 2, 5, 9, 0), 'Mar 5, 9:00 AM'],
  [new Date(2024, 11, 31, 9, 0), 'Dec 31, 2024'],
])('%s is told as %s', (date, text) => {
  expect(LDDateFormatter.format(date, getMessageDateFormat(date, now))).toBe(text);
});
