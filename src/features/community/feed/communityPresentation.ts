/** Questions take the whole width. */
export const communityPresentation = { columnCount: 1, showDetailsOnTiles: false };
