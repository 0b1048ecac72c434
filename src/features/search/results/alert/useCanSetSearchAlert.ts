import { IMAGE_BINARY_BASE64 } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';

/** Whether a search can have an alert: only keywords can. One for a photo would hold the picture itself. */
export function useCanSetSearchAlert() {
  const { query, searchParams } = useProvideFeed();
  return Boolean(query) && !searchParams[IMAGE_BINARY_BASE64];
}
