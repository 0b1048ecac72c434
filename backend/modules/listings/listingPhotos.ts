import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { wholePhoto } from '../../pictures/wholePhoto';

const SIZES = {
  detailFull: { width: 1200, height: 900 },
  detail: { width: 800, height: 600 },
  medium: { width: 480, height: 360 },
  small: { width: 160, height: 120 },
  detailSquare: { width: 800, height: 800 },
  list: { width: 400, height: 400 },
  square: { width: 400, height: 400 },
  squareMedium: { width: 300, height: 300 },
  squareSmall: { width: 200, height: 200 },
};

type Size = keyof typeof SIZES;

export function describeImage(origin: string, name: string, size: Size, shown = SIZES[size]) {
  return { uuid: `${name}.${size}`, url: pictureAddress(origin, name, shown), ...shown };
}

/** For the item's own page and the editor, where nothing may be cut off. */
const WHOLE: readonly Size[] = ['detailFull', 'detail'];
const SQUARES: readonly Size[] = ['detailSquare', 'list', 'square', 'squareMedium', 'squareSmall'];

export const describePhotos = (
  { origin, world }: Pick<RequestContext, 'origin' | 'world'>,
  names: readonly string[],
  squareOfMain?: string,
) =>
  names.map((name, index) => ({
    uuid: name,
    mainImage: index === 0,
    ...Object.fromEntries(
      (Object.keys(SIZES) as Size[]).map((size) => {
        const cut = index === 0 && SQUARES.includes(size) ? squareOfMain : undefined;
        const shown = WHOLE.includes(size) ? wholePhoto(name, SIZES[size], world) : SIZES[size];
        const image = describeImage(origin, cut ?? name, size, shown);
        return [size, cut ? { ...image, uuid: cut } : image];
      }),
    ),
  }));
