import { pictureName } from '../../pictures/pictureName';

/** The businesses of the town that pay for a wide ad, and what a press on it does. */
export const shops = [
  {
    id: 'flowers',
    name: 'Prairie Bloom Flowers',
    headline: 'Bouquets cut this morning, at your door today',
    picture: pictureName('💐', 'rose'),
    label: 'Call',
    type: 'CALL_NOW',
    target: '2175550142',
  },
  {
    id: 'furniture',
    name: 'Second Chapter Furniture',
    headline: 'Restored chairs and tables, new every Friday',
    picture: pictureName('🛋️', 'sand'),
    label: 'Browse',
    type: 'LEARN_MORE',
    target: 'itemfeed?cid=2',
  },
  {
    id: 'bikes',
    name: 'Two Rivers Bike Workshop',
    headline: 'Spring check for any bike: $35, done in a day',
    picture: pictureName('🚲', 'mint'),
    label: 'Visit site',
    type: 'VIEW_SITE',
    target: undefined,
  },
] as const;

export type Shop = (typeof shops)[number];
