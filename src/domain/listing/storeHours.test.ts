import { getStoreNextOpenDay, type StoreHours } from './storeHours';

const day = '9:00 AM – 6:00 PM';
const weekdaysOnly: StoreHours = { monday: day, tuesday: day, friday: day, saturday: 'Closed', sunday: null };

/** 2025-01-03 is a Friday. */
test.each<[string, string, StoreHours, string | undefined]>([
  ['before it opens', '2025-01-03T07:00', weekdaysOnly, 'today'],
  ['until it closes', '2025-01-03T17:59', weekdaysOnly, 'today'],
  ['over a weekend', '2025-01-03T18:00', weekdaysOnly, 'monday'],
  ['on the next day', '2025-01-06T18:00', weekdaysOnly, 'tomorrow'],
  ['a week later', '2025-01-03T18:00', { friday: '9:00 AM - 6:00 PM' }, 'friday'],
  ['past midnight', '2025-01-03T23:30', { friday: '6:00 PM – 2:00 AM' }, 'today'],
  ['until midnight', '2025-01-03T23:30', { friday: '6:00 PM – 12:00 AM' }, 'today'],
  ['until half past noon', '2025-01-03T12:30', { friday: '8:00 AM – 12:30 PM', saturday: day }, 'tomorrow'],
  ['always', '2025-01-03T03:00', { friday: 'open 24 Hours' }, 'today'],
  ['when asked', '2025-01-03T10:00', { friday: 'By appointment', saturday: day }, 'tomorrow'],
  ['by the clock', '2025-01-03T17:29', { friday: { opensAt: '08:00', closesAt: '17:30' } }, 'today'],
  ['at the next noon', '2025-01-03T17:30', { friday: { opensAt: '12:00', closesAt: '17:30' } }, 'friday'],
  ['never', '2025-01-03T10:00', { friday: 'Closed', monday: '' }, undefined],
])('open %s', (_, now, hours, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getStoreNextOpenDay(hours)?.day).toBe(expected);
  jest.useRealTimers();
});
