import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

const options: MaterialTopTabNavigationOptions = {
  // Lazy tabs: each vertical asks for its content when somebody comes to see it.
  lazy: true,
};

/** Screen options that all tabs of verticals have in common. */
export const useHomeTabScreenOptions = () => options;
