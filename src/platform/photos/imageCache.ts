import { Image } from 'expo-image';
import { OS } from '../device/os';

export interface ImageCacheSizes {
  /** In bytes. */
  diskSize: number;
  memorySize: number;
}

/** Pictures that were loaded before. */
export const imageCache = {
  /** Answers whether it takes the sizes: Android keeps to its own. */
  configure: ({ diskSize, memorySize }: ImageCacheSizes): boolean => {
    if (OS !== 'ios') return false;
    Image.configureCache({ maxDiskSize: diskSize, maxMemoryCost: memorySize });
    return true;
  },
  /** Gives the memory back. What is on the disk stays, or each start would load all pictures anew. */
  clear: async (): Promise<void> => {
    await Image.clearMemoryCache();
  },
};
