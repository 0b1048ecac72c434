/** A browser doesn't tell. There everything can be reached by keyboard, which screen readers use. */
export const useScreenReader = () => false;
