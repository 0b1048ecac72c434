/** A plain square that needs no network. */
export const samplePicture = (hue: number) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="hsl(${hue},50%25,70%25)"/></svg>`;
