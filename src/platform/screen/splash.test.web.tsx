import type { splash as phoneSplash } from './splash';

const listings = ['clock', 'lamp'].map((listingId) => ({ listingId, image: null }));
const open = jest.fn();
const cover = () => document.getElementById('splash');
const press = (place: number) => cover()?.querySelectorAll('a')[place]?.click();
const painted = () => jest.advanceTimersByTime(200);

/** The page as it is before the app's code comes. */
function start(): typeof phoneSplash {
  document.body.innerHTML = `<div id="root"></div><div id="splash"><main>${'<div></div>'.repeat(3)}</main></div>`;
  jest.resetModules();
  return jest.requireActual('./splash.web').splash;
}

beforeEach(() => {
  jest.useFakeTimers();
  open.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a listing that is pressed before the app is ready opens with it, and of two the second', () => {
  const splash = start();
  splash.showListings?.(listings);
  press(0);
  expect(cover()).not.toBeNull();
  splash.handOver(open);
  press(1);
  painted();
  expect(open.mock.calls).toEqual([['/item/detail/lamp']]);
  expect(cover()).toBeNull();
});

test('listings stay until Home has drawn them, and open at once', () => {
  const splash = start();
  splash.showListings?.(listings);
  splash.handOver(open);
  painted();
  expect(cover()).not.toBeNull();
  press(0);
  expect(open.mock.calls).toEqual([['/item/detail/clock']]);
  expect(cover()).toBeNull();
});

test('a press beside the listings shows the app, which gets it', () => {
  const splash = start();
  splash.showListings?.(listings);
  splash.handOver(open);
  const point = (element: Element | null | undefined) =>
    element?.dispatchEvent(new MouseEvent('pointerdown', { bubbles: true }));
  point(cover()?.querySelector('a'));
  expect(cover()).not.toBeNull();
  point(document.getElementById('root'));
  expect(cover()).toBeNull();
});

test('an outline without listings goes when the app is ready, and listings that come later show nowhere', () => {
  const splash = start();
  splash.handOver(open);
  expect(cover()).toBeNull();
  splash.showListings?.(listings);
  expect(document.querySelector('a')).toBeNull();
});
