import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

const options: MaterialTopTabNavigationOptions = {
  // Each vertical asks for its content when somebody comes to see it.
  lazy: true,
};

/** What all tabs of verticals have in common. */
export const useHomeTabScreenOptions = () => options;
