import { useIntl } from 'react-intl';
import { ErrorState, type ErrorStateProps } from '@/kit/core/error/ErrorState';
import { useProvideFeed } from './FeedContext';
import { feedMessages as messages } from './feed.messages';

/** Stands in place of a feed that could not be loaded, and loads it again. */
export function FeedErrorState(props: Partial<ErrorStateProps>) {
  const { formatMessage } = useIntl();
  const { refetch } = useProvideFeed();
  return (
    <ErrorState
      title={formatMessage(messages.errorTitle)}
      description={formatMessage(messages.errorDescription)}
      actions={[
        {
          label: formatMessage(messages.tryAgain),
          isRetry: true,
          onPress: () => refetch().catch(() => undefined),
        },
      ]}
      {...props}
    />
  );
}
