import { useIntl } from 'react-intl';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useProvideFeed } from './FeedContext';
import { feedMessages as messages } from './feed.messages';

/** Feed refresh on request. The old tiles stay when it fails, so a toast says so. */
export function useRefreshFeed() {
  const { refetch } = useProvideFeed();
  const { showToast } = useProvideToast();
  const { formatMessage } = useIntl();
  return () => {
    refetch().catch(() => showToast({ title: formatMessage(messages.refreshFailed) }));
  };
}
