import { useIntl } from 'react-intl';
import { EmptyState } from '@/kit/core/EmptyState';
import { AlertFill } from '@/kit/core/icons/AlertFill';
import { Spinner } from '@/kit/core/Spinner';
import { searchesMessages as messages } from './searches.messages';

export function SavedSearchEmptyList({ loading }: { loading: boolean }) {
  const { formatMessage } = useIntl();
  if (loading) return <Spinner />;
  return (
    <EmptyState
      icon={<AlertFill fontSize="large" />}
      title={formatMessage(messages.emptyTitle)}
      description={formatMessage(messages.emptyDescription)}
    />
  );
}
