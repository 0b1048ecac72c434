/** Index of a slide in a loop: one step beyond either end leads to the other end. */
export const getNewIndex = (candidate: number, count: number) =>
  count > 0 ? (candidate + count) % count : 0;
