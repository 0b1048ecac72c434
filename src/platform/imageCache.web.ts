import type { ImageCacheSizes } from './imageCache';

/** A browser looks after its cache itself. */
export const imageCache = {
  configure: (_sizes: ImageCacheSizes): void => undefined,
  clear: async (): Promise<void> => undefined,
};
