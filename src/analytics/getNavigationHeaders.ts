import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import { HEADER_SCREEN_NAME } from '@/config/headers/names';
import { getLastScreenView } from './lastScreenView';

/** Where a request comes from. */
export function getNavigationHeaders(): HeaderMap {
  const { screenName } = getLastScreenView();
  return screenName ? { [HEADER_SCREEN_NAME]: encodeURIComponent(screenName) } : {};
}
