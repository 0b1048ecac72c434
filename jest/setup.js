require('react-native-gesture-handler/jestSetup');

class MemoryStorage {
  #items = new Map();
  get length() {
    return this.#items.size;
  }
  key(index) {
    return [...this.#items.keys()][index] ?? null;
  }
  getItem(key) {
    return this.#items.get(String(key)) ?? null;
  }
  setItem(key, value) {
    this.#items.set(String(key), String(value));
  }
  removeItem(key) {
    this.#items.delete(String(key));
  }
  clear() {
    this.#items.clear();
  }
}

// As builds that talk to the local backend: what has no key is played.
global.lindoraBuildValues = { LOCAL_BACKEND_URL: 'http://localhost:4000' };

global.localStorage ??= new MemoryStorage();
global.sessionStorage ??= new MemoryStorage();

// React Native's preset leaves nothing of it but the clock.
global.performance = require('node:perf_hooks').performance;

// A list without a size draws nothing.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (width, height) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(390, 844),
    measureFirstChildLayout: box(390, 0),
    measureItemLayout: box(390, 88),
  };
});

// A busy machine can look for a toast seconds after it came.
jest.mock('@/kit/core/toast/displayTime', () => ({ DISPLAY_TIME: 60_000 }));
