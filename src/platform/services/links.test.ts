import type { LinkService, links } from './links';

const website = 'https://lindora.test/item/detail/5/';

test.each([
  ['its short link', async () => 'https://go.lindora.test/x', 'https://go.lindora.test/x'],
  ['its own address if there is no short link', () => Promise.reject(new Error('No connection')), website],
  ['its own address if none comes', () => new Promise<string>(() => undefined), website],
])('a page is shared by %s', async (_name, createShortLink: LinkService['createShortLink'], shared) => {
  jest.useFakeTimers();
  let connected: typeof links | undefined;
  jest.isolateModules(() => {
    jest.doMock('./phoneServices', () => ({ phoneServices: { links: { createShortLink } } }));
    jest.doMock('../bundle/ownAddress', () => ({ ownAddress: undefined }));
    connected = require('./links').links;
  });
  const link = connected?.createShortLink('/item/detail/5/', website);
  await jest.advanceTimersByTimeAsync(5000);
  await expect(link).resolves.toBe(shared);
  jest.useRealTimers();
});
