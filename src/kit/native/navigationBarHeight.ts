/** Apart from the bar, so that whoever reckons with its height doesn't load it. */
export const NAVIGATION_BAR_HEIGHT = 56;
export const NAVIGATION_BAR_HEIGHT_ICON = 70;
