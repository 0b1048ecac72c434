import { useSafeAreaInsets } from 'react-native-safe-area-context';

const BUTTON_HEIGHT = 48;
const PADDING = 4;

/** The measures of the tab bar. It floats over the tabs, so what scrolls leaves `totalHeight` free at its end. */
export function useBottomTabBarStyle() {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = PADDING + bottom;
  return {
    /** Height of the buttons alone. */
    height: BUTTON_HEIGHT,
    totalHeight: PADDING + BUTTON_HEIGHT + paddingBottom,
    paddingTop: PADDING,
    paddingBottom,
  };
}
