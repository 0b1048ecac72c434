import { type FeedGridItem, PLACEHOLDER } from './tileGridItem';

const COUNT = 30;

/** Placeholders for more than a screen of tiles that are still loading. */
export const placeholders = Array.from(
  { length: COUNT },
  (_, index): FeedGridItem => ({
    item: { tileId: String(index), tileType: PLACEHOLDER },
    rowSpan: 1,
    colSpan: 1,
  }),
);
