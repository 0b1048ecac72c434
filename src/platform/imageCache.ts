import { Image } from 'expo-image';

export interface ImageCacheSizes {
  /** In bytes. */
  diskSize: number;
  memorySize: number;
}

/** Pictures that were loaded before. */
export const imageCache = {
  configure: ({ diskSize, memorySize }: ImageCacheSizes): void =>
    Image.configureCache({ maxDiskSize: diskSize, maxMemoryCost: memorySize }),
  clear: async (): Promise<void> => {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
