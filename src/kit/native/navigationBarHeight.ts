/** Height of the navigation bar, in a file of its own so that reading it doesn't load the bar. */
export const NAVIGATION_BAR_HEIGHT = 56;
export const NAVIGATION_BAR_HEIGHT_ICON = 70;
