import { useIntl } from 'react-intl';
import { EmptyState, type EmptyStateProps } from '@/kit/core/EmptyState';
import { feedMessages as messages } from './feed.messages';

/** Stands in place of a feed that has nothing to show. */
export function EmptyStateWrapper({ title, description, ...props }: EmptyStateProps) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      {...props}
      title={title || formatMessage(messages.emptyTitle)}
      description={description || formatMessage(messages.emptyDescription)}
    />
  );
}
