import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { listsMessages as messages } from './lists.messages';

interface SavesScreenErrorStateProps {
  /** Height of a header that floats above the error. */
  headerHeight?: number;
  error: unknown;
  onRetry?: () => unknown;
}

/** Error in place of saves that could not be loaded. */
export function SavesScreenErrorState({ headerHeight = 0, error, onRetry }: SavesScreenErrorStateProps) {
  const { formatMessage } = useIntl();
  const retry = { label: formatMessage(messages.retry), isRetry: true, onPress: onRetry };
  return (
    <Box cx={{ flex: 1, justifyContent: 'center', paddingTop: headerHeight }}>
      <ErrorState error={error} actions={onRetry ? [retry] : undefined} />
    </Box>
  );
}
