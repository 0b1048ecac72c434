/** Makes a field of several lines as high as its text, as on phones. */
export const growingText = { minWidth: 0, fieldSizing: 'content' };
