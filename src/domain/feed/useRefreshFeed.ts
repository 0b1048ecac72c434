import { useIntl } from 'react-intl';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useProvideFeed } from './FeedContext';
import { feedMessages as messages } from './feed.messages';

/** Loads the feed again because somebody asked for it. Its old tiles stay when that fails, so a toast says so. */
export function useRefreshFeed() {
  const { refetch } = useProvideFeed();
  const { showToast } = useProvideToast();
  const { formatMessage } = useIntl();
  return () => {
    refetch().catch(() => showToast({ title: formatMessage(messages.refreshFailed) }));
  };
}
