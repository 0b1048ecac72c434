import { getDomain, getHostName } from './domains';
import { LDUrlUtilities } from './LDUrlUtilities';
import { compilePathPattern } from './pathPattern';
import { Url } from './Url';

describe('path patterns', () => {
  it.each([
    ['jobs', '/jobs', {}],
    ['/jobs', 'jobs/', {}],
    ['jobs', '/Jobs', undefined],
    ['p/:userId', '/p/12', { userId: '12' }],
    ['p/:userId', '/p/Ann%20%26%20Co', { userId: 'Ann & Co' }],
    ['p/:userId', '/p/100%', { userId: '100%' }],
    ['p/:userId', '/p', undefined],
    ['p/:userId', '/p/12/more', undefined],
    ['search/savedsearches/:aid/:vertical?', '/search/savedsearches/7', { aid: '7' }],
    ['search/savedsearches/:aid/:vertical?', '/search/savedsearches/7/cars', { aid: '7', vertical: 'cars' }],
    ['rentals/detail/:id/:propertyId', '/rentals/detail/7', undefined],
  ])('%s against %s', (pattern, path, params) => {
    expect(compilePathPattern(pattern).test(path)).toEqual(params);
  });
});

describe('addresses', () => {
  it.each([
    ['s://h/a/b?x=1', 's:', 'h', '/a/b', { x: '1' }],
    ['s:///a/b', 's:', '', '/a/b', {}],
    ['/search?q=shoes+%26%20socks', '', '', '/search', { q: 'shoes & socks' }],
    ['itemfeed?q=a=b', '', '', '/itemfeed', { q: 'a=b' }],
    ['HTTPS://Www.Lindora.Test:8443#top', 'https:', 'www.lindora.test', '', {}],
    [undefined, '', '', '', {}],
    // What a browser would open, not what the address pretends to be.
    ['https://lindora.test@else.where/p/1', 'https:', 'else.where', '/p/1', {}],
    ['https://else.where\\@lindora.test/p/1', 'https:', 'else.where', '/\\@lindora.test/p/1', {}],
  ])('reads %s', (text, protocol, hostname, pathname, queryParams) => {
    expect(LDUrlUtilities.urlFromString(text)).toEqual({ protocol, hostname, pathname, queryParams });
  });

  it('adds parameters to a query and keeps the fragment', () => {
    expect(LDUrlUtilities.appendQueryParams('/a?x=1&y=2#part', { y: 'b c', z: undefined })).toBe(
      '/a?x=1&y=b%20c#part',
    );
    expect(LDUrlUtilities.appendQueryParams('/a', {})).toBe('/a');
  });

  it('encodes what it fills in', () => {
    expect(Url.create('rentals/search', { q: 'Tom & Co', max: 5 })).toBe(
      'rentals/search?q=Tom%20%26%20Co&max=5',
    );
    expect(Url.reverse('/item/:itemId/promote', { itemId: 'a/b' })).toBe('/item/a%2Fb/promote');
    expect(Url.reverse('search/savedsearches/:aid/:vertical?', { aid: 7 })).toBe('search/savedsearches/7');
  });

  it('takes the registrable domain', () => {
    expect(getDomain('https://www.lindora.test/a')).toBe('lindora.test');
    expect(getDomain('lindora.test')).toBe('lindora.test');
    expect(getDomain('http://127.0.0.1:4000/a')).toBe('127.0.0.1');
    expect(getDomain('http://localhost:4000')).toBe('localhost');
    expect(getDomain('about:blank')).toBeUndefined();
    expect(getHostName('https://help.lindora.test/a')).toBe('help.lindora.test');
  });
});
