import type { ViewabilityConfig } from 'react-native';

/** A row of the list counts as seen as soon as half of it is on screen. */
export const ItemViewabilityConfig: ViewabilityConfig = {
  minimumViewTime: 0,
  itemVisiblePercentThreshold: 50,
};
