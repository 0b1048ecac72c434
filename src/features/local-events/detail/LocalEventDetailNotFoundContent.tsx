import { useIntl } from 'react-intl';
import { EmptyState } from '@/kit/core/EmptyState';
import { LocalEventsOutlined } from '@/kit/core/icons/LocalEventsOutlined';
import { detailMessages as messages } from './detail.messages';

/** Notice in place of an event that is gone. */
export function LocalEventDetailNotFoundContent({
  testId = 'LocalEventDetailNotFoundContent',
}: {
  testId?: string;
}) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      icon={<LocalEventsOutlined fontSize="large" />}
      title={formatMessage(messages.notFoundTitle)}
      headingComponent="h1"
      description={formatMessage(messages.notFoundDescription)}
      testId={testId}
    />
  );
}
