import { afterPaint } from './afterPaint';
import type { splash as phoneSplash, SplashListing } from './splash';

const find = () => globalThis.document?.getElementById('splash');

let leave = (): void => undefined;
/** Home with its listings is there, or something else than Home opens. */
export const splashLeaves = new Promise<void>((resolve) => {
  leave = resolve;
});
if (!find()) leave();

function hide() {
  find()?.remove();
  globalThis.document?.removeEventListener('pointerdown', uncover);
  leave();
}

/** A press beside the listings goes to the app below them: people have to see what it does. */
function uncover({ target }: PointerEvent) {
  if (!find()?.contains(target as Node)) hide();
}

const showsListings = () => Boolean(find()?.querySelector('a'));

/** Opens a path in the app, once that is ready. */
let openPath: ((path: string) => void) | undefined;
let pressedPath: string | undefined;

function press(path: string) {
  pressedPath = path;
  if (!openPath) return;
  hide();
  openPath(path);
}

function createLink({ listingId, image }: SplashListing) {
  const link = document.createElement('a');
  const path = `/item/detail/${encodeURIComponent(listingId)}`;
  link.href = path;
  link.tabIndex = -1;
  link.addEventListener('click', (event) => {
    event.preventDefault();
    press(path);
  });
  if (image?.url) {
    const photo = new Image();
    photo.src = image.url;
    link.append(photo);
  }
  return link;
}

/** The outline of the first screen, which public/index.html paints before any code of the app has arrived. */
export const splash: typeof phoneSplash = {
  keep: () => undefined,
  hide,
  coversHome: async () => Boolean(find()),
  showListings: (listings) => {
    const squares = find()?.querySelectorAll('main div') ?? [];
    for (const [index, listing] of listings.entries()) squares[index]?.replaceWith(createLink(listing));
  },
  showsListings,
  handOver: (open) => {
    // Home may have taken the place of a listing that was pressed before there was anything to open it.
    if (!showsListings() && !pressedPath) return hide();
    document.addEventListener('pointerdown', uncover);
    // The router notes where the app began only after it has said that it is ready.
    afterPaint(() => {
      openPath = open;
      if (pressedPath) press(pressedPath);
    });
  },
};
