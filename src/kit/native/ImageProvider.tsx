import { type ReactNode, useEffect } from 'react';
import { logEvent } from '@/analytics/logEvent';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { appState } from '@/platform/device/appState';
import { imageCache } from '@/platform/photos/imageCache';

const MEGABYTE = 1024 * 1024;
const cacheSizes = { diskSize: 250 * MEGABYTE, memorySize: 60 * MEGABYTE };

/** Picture cache: set up and emptied at the start, and emptied whenever the phone runs out of memory. */
function lookAfterCache() {
  try {
    if (imageCache.configure(cacheSizes)) {
      logEvent('ld_image_cache_configured', {
        disk_size_bytes: cacheSizes.diskSize,
        memory_size_bytes: cacheSizes.memorySize,
      });
    }
  } catch (error) {
    LdAnalyticsDebug.logError(error, 'Failed to configure cache during initialization');
    return undefined;
  }
  imageCache.clear().catch(() => undefined);
  return appState.onMemoryWarning(() => {
    imageCache.clear().catch((error) => {
      LdAnalyticsDebug.logError(error, 'Failed to clear image cache under memory pressure');
    });
  });
}

/** Looks after the picture cache; stands once around the whole app. */
export function ImageProvider({ children }: { children: ReactNode }) {
  useEffect(lookAfterCache, []);
  return children;
}
