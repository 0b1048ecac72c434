/** Asks the server for the category that fits the title. */
export const useAutoCategorization = () => ({
  autoCategorizeDraft: async () => {},
  autoCategorizing: false,
});
