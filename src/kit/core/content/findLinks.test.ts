import { findLinks } from './findLinks';

const links = (text: string, options?: { phones: boolean }) =>
  findLinks(text, options).flatMap(({ address }) => address ?? []);

it.each([
  ['See https://lindora.test/item/1-2?a=b.', ['https://lindora.test/item/1-2?a=b']],
  ['(www.shop.test/sale), or HTTP://a.test', ['https://www.shop.test/sale', 'HTTP://a.test']],
  ['Write to ann.lee+x@mail.test!', ['mailto:ann.lee+x@mail.test']],
  ['Call 206-555-0123 or javascript:alert(1)', []],
  ['file:///etc/passwd, data:text/html,x and 3.50', []],
])('finds the addresses in "%s"', (text, addresses) => {
  expect(links(text)).toEqual(addresses);
  expect(
    findLinks(text)
      .map((part) => part.text)
      .join(''),
  ).toBe(text);
});

it('finds phone numbers where they are wanted, and no other long numbers', () => {
  const text = 'Call (206) 555-0123 or +1 206.555.0124 about order 123456789012';
  expect(links(text, { phones: true })).toEqual(['tel:2065550123', 'tel:+12065550124']);
});
