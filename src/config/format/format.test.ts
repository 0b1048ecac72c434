import { hasDecimalComma } from '@/platform/device/locale';
import { LDDateFormatter, MON_DATE_YEAR_FORMAT } from './LDDateFormatter';
import { formatMoney, formatMoneyWithRaw, MoneyTrimType, toCents } from './money';
import { formatShortNumber, formatWithCommas, unformatNumber } from './numbers';
import { formatPhoneNumber } from './phone';
import { readInstant } from './readDate';
import { readDay } from './readDay';
import { getRemainingTimeAsSeconds, getRemainingTimeString } from './remainingTime';

jest.mock('@/platform/device/locale', () => ({ hasDecimalComma: jest.fn() }));

const { NoTrim, NoDoubleZeros, TwoDecimals, NoDecimals, NoDecimalsAndShorten } = MoneyTrimType;

test.each([
  ['1234.', NoTrim, '$1,234.'],
  ['$1,234.5', NoTrim, '$1,234.5'],
  ['.5', NoTrim, '$0.5'],
  ['1.2.3', NoTrim, '$1.23'],
  ['20.555', NoTrim, '$20.55'],
  ['0012', NoTrim, '$12'],
  ['0', NoTrim, '$0'],
  ['$.', NoTrim, ''],
  ['.', NoTrim, '$0.'],
  ['1,234,50', NoTrim, '$1,234.50'],
  ['$1,23', NoTrim, '$123'],
  [5, NoDoubleZeros, '$5'],
  ['5.5', NoDoubleZeros, '$5.50'],
  [1_000_000, NoDoubleZeros, '$1,000,000'],
  [undefined, NoDoubleZeros, ''],
  ['5', TwoDecimals, '$5.00'],
  [-12.5, TwoDecimals, '-$12.50'],
  [19.99, NoDecimals, '$19'],
  [1999.5, NoDecimalsAndShorten, '$1,999'],
  [12_900, NoDecimalsAndShorten, '$12K'],
  [12_900_000, NoDecimalsAndShorten, '$12M'],
])('%s with %s is "%s"', (amount, trim, text) => {
  expect(formatMoney(amount, trim)).toBe(text);
});

test('leaves a text that is typed on as it is', () => {
  for (const text of ['$1,234.', '$1,234.5', '$0.50', '$12']) expect(formatMoney(text, NoTrim)).toBe(text);
});

test.each([
  [false, '1,234.5', '$1,234.5'],
  [true, '12,50', '$12.50'],
])('takes a typed comma for what it is where the person lives', (isDecimal, typed, text) => {
  jest.mocked(hasDecimalComma).mockReturnValue(isDecimal);
  expect([...typed].reduce((before, key) => formatMoney(before + key, NoTrim), '')).toBe(text);
  const plain = [...typed].reduce((before, key) => unformatNumber(before + key), '');
  expect(formatMoney(plain, NoTrim)).toBe(text);
});

test('keeps an amount as a number, and its cents exactly', () => {
  expect(formatMoneyWithRaw('$1,234.50', NoTrim)).toEqual({ moneyText: '$1,234.50', rawMoney: 1234.5 });
  expect(formatMoneyWithRaw('$20.559', NoTrim)).toEqual({ moneyText: '$20.55', rawMoney: 20.55 });
  expect(formatMoneyWithRaw('')).toBeUndefined();
  expect([19.99, 0.29, 1.15, 4.35].map(toCents)).toEqual([1999, 29, 115, 435]);
});

test('shortens large numbers without making them larger', () => {
  expect([999, 1000, 12_390, 999_999, 2_500_000].map((value) => formatShortNumber(value))).toEqual([
    '999',
    '1K',
    '12.3K',
    '999.9K',
    '2.5M',
  ]);
  expect(formatShortNumber(1000, { trimZeroDecimals: false })).toBe('1.0K');
  expect(formatShortNumber(1200, { numberOfDecimalPlaces: 0, includePlus: true })).toBe('1K+');
  expect(formatShortNumber(3000, { numberOfDecimalPlaces: 0, includePlus: true })).toBe('3K');
  expect(unformatNumber(formatWithCommas(1_234_567))).toBe('1234567');
});

test.each([
  ['5551234567', '(555) 123-4567'],
  ['+1 555 123 4567', '(555) 123-4567'],
  ['555123456', ''],
  ['', ''],
])('shows the phone number "%s" as "%s"', (number, text) => {
  expect(formatPhoneNumber(number)).toBe(text);
});

test.each([
  ['2025-01-05', new Date(2025, 0, 5)],
  ['20250105', new Date(2025, 0, 5)],
  ['2025-01-05T23:30:00Z', new Date(2025, 0, 5)],
  ['2025-02-30', undefined],
  ['soon', undefined],
  ['', undefined],
])('reads the day "%s" on the phone\'s calendar', (text, day) => {
  expect(readDay(text)).toEqual(day);
});

test.each([
  ['2025-01-05T10:00:00Z', 'America/Los_Angeles', '2025-01-05T10:00:00.000Z'],
  ['2025-01-05T10:00:00.123+02:00', undefined, '2025-01-05T08:00:00.000Z'],
  ['2025-07-05 10:00', 'America/Los_Angeles', '2025-07-05T17:00:00.000Z'],
  ['1736071200', undefined, '2025-01-05T10:00:00.000Z'],
  [1736071200000, undefined, '2025-01-05T10:00:00.000Z'],
])('reads the moment "%s" with the wall clock of %s', (value, timeZone, moment) => {
  expect(readInstant(value, timeZone)?.toISOString()).toBe(moment);
});

test('writes dates as people read them', () => {
  const afternoon = '2025-01-05T13:30:00';
  expect([
    LDDateFormatter.format('2025-01-05', MON_DATE_YEAR_FORMAT),
    LDDateFormatter.formatToMonthAndYear('2019-01-01'),
    LDDateFormatter.formatToMonthAndDayOrdinal(afternoon),
    LDDateFormatter.formatToTimeDayOfWeekMonthAndDay(afternoon),
    LDDateFormatter.formatFromNow(Date.now() - 3 * 24 * 60 * 60 * 1000),
    LDDateFormatter.formatFromNow(Date.now() + 31 * 60 * 1000),
    LDDateFormatter.formatToMonthAndDay(''),
    LDDateFormatter.formatFromNow('soon'),
  ]).toEqual([
    'Jan 5, 2025',
    'Jan 2019',
    'Jan 5th',
    '1:30 PM, Sun, Jan 5',
    '3 days ago',
    'less than a minute ago',
    '',
    '',
  ]);
});

test('counts what is left of a period', () => {
  jest.spyOn(Date, 'now').mockReturnValueOnce(65_900);
  expect(getRemainingTimeAsSeconds(60, 60_000)).toBe(55);
  expect(getRemainingTimeAsSeconds(60, Date.now() + 30_000)).toBe(60);
  expect(getRemainingTimeAsSeconds(60, Date.now() + 86_400_000)).toBe(0);
  expect(getRemainingTimeString({ seconds: 1745 })).toBe('29:05');
  expect(getRemainingTimeString({ seconds: 1745, asMinutes: true })).toBe('30');
  expect(getRemainingTimeString({ seconds: -5 })).toBe('0:00');
});
