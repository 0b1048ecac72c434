import type { Cookie } from '@preeternal/react-native-cookie-manager';

/** As the web views of Android keep them: one of the same name and path takes the place of the last. */
const mockKept = new Map<string, Cookie>();
const mockClear = jest.fn();

jest.mock('@preeternal/react-native-cookie-manager', () => ({
  set: async (url: string, cookie: Cookie) => {
    const key = [new URL(url).host, cookie.path, cookie.name].join();
    if (cookie.maxAge === 0) mockKept.delete(key);
    else mockKept.set(key, cookie);
  },
  clearByName: mockClear,
}));

// The phone's own file; tests otherwise get the browser's.
const { cookies } = jest.requireActual<typeof import('./cookies')>('./cookies.ts');

test('a session leaves web views that can’t look for its cookie, too', async () => {
  const website = 'https://www.lindora.test';
  await cookies.set(website, { name: 'jwt_token', value: 'secret', secure: true });
  await cookies.set(website, { name: 'flavour', value: 'app' });
  mockClear.mockRejectedValue(new Error('clearByName requires GET_COOKIE_INFO'));
  await cookies.remove(website, 'jwt_token');
  expect([...mockKept.values()].map(({ name }) => name)).toEqual(['flavour']);
});
