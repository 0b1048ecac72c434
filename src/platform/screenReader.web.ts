import type { View } from 'react-native';

/** A browser doesn't tell. There everything can be reached by keyboard, which screen readers use. */
export const useScreenReader = () => false;

/** There it follows the keyboard. */
export const moveCursorTo = (element: View): void => element.focus();
