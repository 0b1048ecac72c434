import type { ImageCacheSizes } from './imageCache';

/** A browser looks after its cache itself. */
export const imageCache = {
  configure: (_sizes: ImageCacheSizes): boolean => false,
  clear: async (): Promise<void> => undefined,
};
