import { Image } from 'expo-image';
import { OS } from './os';

export interface ImageCacheSizes {
  /** In bytes. */
  diskSize: number;
  memorySize: number;
}

/** Pictures that were loaded before. */
export const imageCache = {
  /** Android keeps to sizes of its own. */
  configure: ({ diskSize, memorySize }: ImageCacheSizes): void => {
    if (OS === 'ios') Image.configureCache({ maxDiskSize: diskSize, maxMemoryCost: memorySize });
  },
  clear: async (): Promise<void> => {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
