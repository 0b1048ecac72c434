/** Side of the picture of the item, in points. */
export const ITEM_IMAGE_SIZE = 64;

// The rest counts the theme's base margins.
export const EXTRA_SMALL_MARGIN = 1;
export const SMALL_MARGIN = 2;
export const MARGIN = 4;
export const LARGE_MARGIN = 8;

/** Height of a field in which people describe what is wrong. */
export const INPUT_LINES = 7;
