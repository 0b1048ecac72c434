import { findAndFormatPhoneNumber } from './findAndFormatPhoneNumber';

it.each([
  ['Call 206-555-0123 today', 'Call (206)-555-0123 today'],
  ['2065550123, (206) 555-0124', '(206)-555-0123, (206)-555-0124'],
  ['offered $123,456 for', 'offered $123,456 for'],
  ['order 123456789, 62704-1234', 'order 123456789, 62704-1234'],
  ['card 12345678901', 'card 12345678901'],
])('%s', (text, expected) => expect(findAndFormatPhoneNumber(text)).toBe(expected));
