import { asyncStore } from './asyncStore';
import { apolloStorage, reduxStorage } from './fastStore';
import { keychain } from './keychain';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

test('emptying one store leaves the others as they are', async () => {
  reduxStorage.set('persist:auth', 'redux');
  apolloStorage.set('cache', 'apollo');
  await asyncStore.setItem('hint', 'async');
  await keychain.set('persist:auth', 'secret');

  expect(await asyncStore.getAllKeys()).toEqual(['hint']);
  await asyncStore.clear();

  expect(await asyncStore.getItem('hint')).toBeNull();
  expect(reduxStorage.getAllKeys()).toEqual(['persist:auth']);
  reduxStorage.clearAll();
  expect(apolloStorage.getString('cache')).toBe('apollo');
  expect(await keychain.get('persist:auth')).toBe('secret');
});

test('the asynchronous store removes the named keys only', async () => {
  for (const key of ['a', 'b', 'c']) await asyncStore.setItem(key, key);
  await asyncStore.multiRemove(['a', 'c', 'never stored']);
  expect(await asyncStore.getAllKeys()).toEqual(['b']);
});

test('a keychain that fails is no empty keychain', async () => {
  await expect(keychain.get('tokens')).resolves.toBeNull();
  const read = jest.spyOn(sessionStorage, 'getItem').mockImplementation(() => {
    throw new Error('locked');
  });
  await expect(keychain.get('tokens')).rejects.toThrow('locked');
  read.mockRestore();
});

describe('things last as long as the page', () => {
  const { localStorage: room } = globalThis;
  const offer = (storage: PropertyDescriptor) =>
    Object.defineProperty(globalThis, 'localStorage', { configurable: true, ...storage });
  const refuse = () => {
    throw new Error('Refused');
  };
  afterEach(() => offer({ value: room }));

  test.each<[string, PropertyDescriptor]>([
    ['blocks storage', { get: refuse }],
    [
      'has no room',
      { value: { length: 0, getItem: () => null, removeItem: () => undefined, setItem: refuse } },
    ],
  ])('where the browser %s', (_, storage) => {
    offer(storage);
    reduxStorage.set('theme', 'dark');
    expect(reduxStorage.getString('theme')).toBe('dark');
    expect(reduxStorage.getAllKeys()).toEqual(['theme']);
    reduxStorage.clearAll();
    expect(reduxStorage.getString('theme')).toBeUndefined();
  });
});
