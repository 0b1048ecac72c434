/** Avatar sizes, for people in rows and on their own pages. */
export const AVATAR_SIZE = 48;
export const AVATAR_SIZE_MEDIUM = 74;
export const AVATAR_SIZE_LARGE = 96;
export const AVATAR_SIZE_EXTRA_LARGE = 160;

// Margins around avatars, in base margins.
export const DEALER_BADGE_OFFSET_STEP = 11;
export const MARGIN_USER_CONTENT = 4;
export const MARGIN_STAR_RATING_CONTAINER = 1;
