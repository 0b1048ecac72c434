import type { ViewInstance } from 'react-native';

/** Screen readers can't be detected in a browser. They use the keyboard, which reaches everything. */
export const useScreenReader = () => false;

/** The screen reader's cursor follows the keyboard focus in a browser. */
export const moveCursorTo = (element: ViewInstance): void => element.focus();
