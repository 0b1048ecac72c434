import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { EmptyState, type EmptyStateProps } from '@/kit/core/EmptyState';
import { Quillot } from '@/kit/core/Quillot';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useFeedNoResultsAnalytics } from './analytics/useFeedNoResultsAnalytics';
import { useProvideFeed } from './FeedContext';
import { feedMessages as messages } from './feed.messages';

/** Stands in place of a feed that has nothing to show, and reports that. */
export function EmptyStateWrapper({ title, description, ...props }: EmptyStateProps) {
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { searchSessionId = '' } = useProvideFeed();
  const { trackNoResultsReturned } = useFeedNoResultsAnalytics({ screenName, searchSessionId });
  const report = useEffectEvent(trackNoResultsReturned);
  useEffect(() => report(), [screenName, searchSessionId]);

  return (
    <EmptyState
      icon={<Quillot variant="notfound" />}
      {...props}
      title={title || formatMessage(messages.emptyTitle)}
      description={description || formatMessage(messages.emptyDescription)}
    />
  );
}
