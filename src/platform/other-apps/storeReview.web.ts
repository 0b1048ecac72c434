import { record } from '../services/recorder';

export const storeReview = {
  request: async (): Promise<void> => {
    record('storeReview', 'request');
  },
};
