/** Asks for a rating in the store's own prompt. The store decides whether it shows, and never tells. */
export const storeReview = {
  request: async (): Promise<void> => {
    const { isAvailableAsync, requestReview } = await import('expo-store-review');
    if (await isAvailableAsync()) await requestReview();
  },
};
