import { I18nManager } from 'react-native';
import { loadLocale } from './loadLocale';
import {
  localizeCurrency,
  localizeDateTime,
  localizeHumanSize,
  localizeNumber,
  localizePercentage,
  translate,
} from './translate';

test('speaks English to people of whom it knows no language', () => {
  const forceRTL = jest.spyOn(I18nManager, 'forceRTL');
  expect(loadLocale()).toBe('en');
  expect(forceRTL).toHaveBeenCalledWith(false);
});

test('fills values into texts and writes them as people read them', () => {
  const message = {
    id: 'test.items',
    defaultMessage: '{count, plural, one {# item} other {# items}} of {name}',
  };
  expect(translate(message, { count: 1, name: 'Ann' })).toBe('1 item of Ann');
  expect(translate(message, { count: 1200, name: '$&' })).toBe('1,200 items of $&');
  expect([
    localizeNumber(1234.5),
    localizePercentage(12),
    localizeCurrency(5),
    localizeDateTime(new Date(2025, 0, 5)),
    localizeHumanSize(900),
    localizeHumanSize(1_572_864),
  ]).toEqual(['1,234.5', '12%', '$5.00', '1/5/2025', '900 byte', '1.5 MB']);
});
