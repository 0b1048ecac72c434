import { useIntl } from 'react-intl';
import { EmptyState } from '@/kit/core/EmptyState';
import { LocalNews } from '@/kit/core/icons/LocalNews';
import { localNewsMessages as messages } from './localNews.messages';

interface LocalNewsEmptyStateProps {
  /** The text is for a search without results. */
  searchEmptyState?: boolean;
  testId?: string;
}

export function LocalNewsEmptyState({
  searchEmptyState = false,
  testId = 'LocalNewsEmptyState',
}: LocalNewsEmptyStateProps) {
  const { formatMessage } = useIntl();
  return searchEmptyState ? (
    <EmptyState
      icon={<LocalNews cx={{ width: 64, height: 64 }} />}
      title={formatMessage(messages.searchSoon)}
      testId={`${testId}Search`}
    />
  ) : (
    <EmptyState
      title={formatMessage(messages.emptyTitle)}
      description={formatMessage(messages.emptyDescription)}
      testId={testId}
    />
  );
}
