import { notFound } from '../../errors';
import { json } from '../../http/respond';
import type { Route } from '../../module';
import { pictureAddress } from '../../pictures/pictureAddress';
import { pictureName } from '../../pictures/pictureName';

const PICTURE = { width: 480, height: 480 };

/** What the network answers for an ad unit: an ad that it draws itself, or the fields of one that the app draws. */
const creatives = {
  'house-banner': {
    headline: 'Moving? Borrow our van for a day',
    text: 'Capital Van Share',
    callToAction: 'See times',
    picture: pictureName('🚚', 'sky'),
    page: 'vans',
  },
  'house-square': {
    headline: 'Learn to throw a bowl in one evening',
    text: 'Clay Street Pottery, Thursdays at 7',
    callToAction: 'Save a seat',
    picture: pictureName('🏺', 'sand'),
    page: 'pottery',
  },
  'house-full-screen': {
    headline: 'The farmers’ market is open',
    text: 'Saturdays from 8 to 1 on Adams Street. Bring a bag.',
    callToAction: 'What is in season',
    picture: pictureName('🍅', 'mint'),
    page: 'market',
  },
  'direct-banner': {
    customNative: {
      formatId: 'DirectSoldBanner',
      headline: 'Keys cut while you wait',
      businessName: 'Fifth Street Locksmith',
      businessIconVariant: 'Phone',
      callToActionLabel: 'Call',
      callToActionType: 'CALL_NOW',
      callToAction: '2175550178',
      ctaVariant: 'secondary',
    },
  },
  /** A unit that the network has no ad for: its place stays empty. */
  'unsold-banner': undefined,
} as const;

export type AdUnit = keyof typeof creatives;

const isAdUnit = (name: string): name is AdUnit => Object.hasOwn(creatives, name);

export const creativesRoute: Route = {
  method: 'GET',
  path: '/ads/creatives/:unit',
  handle: (_request, { unit = '' }, { origin }) => {
    const creative = isAdUnit(unit) ? creatives[unit] : undefined;
    if (!creative) throw notFound('There is no ad to show.');
    if ('customNative' in creative) return json(creative);
    const { picture, page, ...texts } = creative;
    return json({
      ...texts,
      imageUrl: pictureAddress(origin, picture, PICTURE),
      clickUrl: `${origin}/ads/pages/${page}`,
    });
  },
};
