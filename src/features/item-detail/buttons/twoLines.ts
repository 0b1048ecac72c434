/** Large letters have no room for "Make offer" on a line of half a screen. */
export const TWO_LINES = { numberOfLines: 2, align: 'center' } as const;
