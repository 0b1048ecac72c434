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
  leave();
}

/** A square of the outline as a link. The app hasn't read its address yet, and will begin with the item's page. */
function createLink({ listingId, image }: SplashListing) {
  const link = document.createElement('a');
  link.href = `/item/detail/${encodeURIComponent(listingId)}`;
  link.tabIndex = -1;
  link.addEventListener('click', (event) => {
    event.preventDefault();
    history.pushState(null, '', link.href);
    leave();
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
  coversHome: () => Boolean(find()),
  showListings: (listings) => {
    const squares = find()?.querySelectorAll('main div') ?? [];
    for (const [index, square] of [...squares].entries()) {
      const listing = listings[index];
      if (listing) square.replaceWith(createLink(listing));
    }
  },
  hideUnlessListed: () => {
    const outline = find();
    if (outline?.querySelector('a') && location.pathname === '/') outline.style.pointerEvents = 'none';
    else hide();
  },
};
