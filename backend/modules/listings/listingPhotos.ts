import { pictureAddress } from '../../pictures/pictureAddress';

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

export function describeImage(origin: string, name: string, size: keyof typeof SIZES) {
  return { uuid: `${name}.${size}`, url: pictureAddress(origin, name, SIZES[size]), ...SIZES[size] };
}

const SQUARES = ['detailSquare', 'list', 'square', 'squareMedium', 'squareSmall'];

export const describePhotos = (origin: string, names: readonly string[], squareOfMain?: string) =>
  names.map((name, index) => ({
    uuid: name,
    mainImage: index === 0,
    ...Object.fromEntries(
      Object.keys(SIZES).map((size) => {
        const cut = index === 0 && SQUARES.includes(size) ? squareOfMain : undefined;
        const image = describeImage(origin, cut ?? name, size as keyof typeof SIZES);
        return [size, cut ? { ...image, uuid: cut } : image];
      }),
    ),
  }));
