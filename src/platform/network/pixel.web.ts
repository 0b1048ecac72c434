/** Other sites don't let a page read their answers: it learns only whether one has come. */
export const callPixel = async (url: string): Promise<void> => {
  await fetch(url, { mode: 'no-cors', credentials: 'omit' });
};
