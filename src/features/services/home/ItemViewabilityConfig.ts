/** A row of the list counts as seen as soon as half of it is on screen. */
export const ItemViewabilityConfig = {
  minimumViewTime: 0,
  itemVisiblePercentThreshold: 50,
};
